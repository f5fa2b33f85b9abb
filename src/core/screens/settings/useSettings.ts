import { useEffect, useState } from 'react';
import { ToastError } from '@/core/overlay/toasts';
import { defaultSetting, readSettings, type Settings, saveSettings } from '@/core/session/settings';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';

/** The user's preferences; a change shows at once, and is taken back when it can't be saved. */
export function useSettings() {
  const dispatch = useAppDispatch();
  const [settings, setSettings] = useState(defaultSetting);
  useEffect(() => void readSettings().then(setSettings), []);

  const show = (part: Partial<Settings>) => {
    setSettings((known) => ({ ...known, ...part }));
    if (part.mode !== undefined) void dispatch(AppCreateAction.SetTheme(part.mode));
  };

  const change = async (part: Partial<Settings>) => {
    show(part);
    try {
      await saveSettings(part);
    } catch (error) {
      ToastError(`Lỗi: ${error}`);
      show(await readSettings());
    }
  };

  return { settings, change };
}
