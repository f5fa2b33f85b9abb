import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { Frame } from '@/core/view/Frame';
import { MainMenu } from '@/menus/MainMenu';
import { EmptyMenu } from '../parts/EmptyMenu';
import { FunctionsTitle } from '../parts/FunctionsTitle';
import { HomeBar } from '../parts/HomeBar';
import type { HomeState } from '../parts/home';
import { SyncNote } from '../parts/SyncNote';

interface Props extends HomeState {
  /** Shown while a sync is running. */
  syncText?: string;
  /** The employee's figures. */
  children: ReactNode;
}

/** Figures above the common menu, all in one list. */
export function PagerPage({ navigation, menus, isSyncing, sync, syncText = 'Đang đồng bộ dữ liệu', children }: Props) {
  const { surface } = useColors();
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <HomeBar navigation={navigation} />
      <MainMenu
        navigation={navigation}
        menus={menus}
        onPull={sync}
        head={
          <>
            {/* The menu has to be shown even if the figures of the server cannot be drawn. */}
            <Frame instead={() => null}>{children}</Frame>
            <FunctionsTitle />
          </>
        }
        empty={<EmptyMenu isSyncing={isSyncing} sync={sync} />}
      />
      <SyncNote isSyncing={isSyncing} title={syncText} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
