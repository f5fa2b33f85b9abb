import { useEffect, useState } from 'react';
import { emit } from '@/core/events/events';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { ShopInfo } from '@/core/state/types';
import { checkAddWork, newVisit } from '@/storage/visits/visitRecord';

/** Begins the day's visit of a store, or goes on with it, and makes it the current one. */
export function useVisit(store: Partial<ShopInfo>) {
  const dispatch = useAppDispatch();
  const visit = useAppState((state) => state.workinfo);
  const [state, setState] = useState<'opening' | 'open' | 'failed'>('opening');
  const [opened] = useState(store);

  useEffect(() => {
    if (state !== 'opening') return;
    let left = false;
    const open = async () => {
      const stored = await checkAddWork(newVisit(opened));
      // Another store may be open by now.
      if (left) return;
      if (stored) await dispatch(AppCreateAction.SetReport(stored));
      setState(stored ? 'open' : 'failed');
    };
    void open();
    return () => {
      left = true;
    };
  }, [state, opened, dispatch]);

  // By now, the views of the visit listen to the event.
  useEffect(() => {
    if (state === 'open') emit('SYNC_DATA_ATT');
  }, [state]);

  return { visit, state, retry: () => setState('opening') };
}
