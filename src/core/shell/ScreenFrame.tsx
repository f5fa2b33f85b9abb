import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { EmptyState } from '@/components/view/EmptyState';
import type { Navigation } from '../navigation/navigation';
import { useColors } from '../state/store';
import { Frame } from '../view/Frame';
import { OpenAnew } from '../view/openAnew';
import { Rescue } from './Rescue';

export interface ScreenFrameProps {
  navigation: Navigation;
  route: { name: string; params?: object };
  /** The screen needs at least one of these parameters. */
  needs?: string[];
  children: ReactNode;
}

/**
 * Wraps each screen. If it cannot be drawn, or was opened without a parameter that it needs, a notice with a way back
 * is shown instead.
 */
export function ScreenFrame({ navigation, route: { params }, needs, children }: ScreenFrameProps) {
  const [opening, setOpening] = useState(0);
  if (needs && lacksAll(needs, params)) {
    return <Notice text="Chưa đủ thông tin để mở màn hình này" onBack={navigation.goBack} />;
  }
  return (
    <Frame
      instead={(retry) =>
        navigation.canGoBack() ? (
          <Notice text="Không hiển thị được màn hình này" onBack={navigation.goBack} onRetry={retry} />
        ) : (
          <Rescue onRetry={retry} />
        )
      }
    >
      <OpenAnew value={() => setOpening((count) => count + 1)}>
        <Fragment key={opening}>{children}</Fragment>
      </OpenAnew>
    </Frame>
  );
}

function lacksAll(needs: string[], params?: object): boolean {
  const given = { ...params } as Record<string, unknown>;
  return needs.every((param) => (given[param] ?? '') === '');
}

function Notice({ text, onBack, onRetry }: { text: string; onBack: () => void; onRetry?: () => void }) {
  const { light } = useColors();
  return (
    <View style={{ flex: 1, backgroundColor: light }}>
      <HeaderCustom leftFunc={onBack} />
      <EmptyState icon="exclamation-circle" text={text} onRetry={onRetry} style={{ flex: 1 }} />
    </View>
  );
}
