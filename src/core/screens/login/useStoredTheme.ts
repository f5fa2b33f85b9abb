import { useEffect } from 'react';
import { readSettings } from '@/core/session/settings';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';

/** Light or dark as the user chose it last. */
export function useStoredTheme() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    void readSettings().then(({ mode }) => dispatch(AppCreateAction.SetTheme(mode)));
  }, [dispatch]);
}
