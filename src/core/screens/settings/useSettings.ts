import { useEffect, useState } from 'react';
import { reasonOf } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { defaultSetting, readSettings, type Settings, saveSettings } from '@/core/session/settings';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';

/** Milliseconds before a busy view is shown, because most changes are saved sooner. */
const patience = 300;

/** The user's preferences; a change shows at once, and is taken back when it can't be saved. */
export function useSettings() {
  const dispatch = useAppDispatch();
  const [settings, setSettings] = useState(defaultSetting);
  const [isSaving, setSaving] = useState(false);
  useEffect(() => void readSettings().then(setSettings), []);

  const show = (part: Partial<Settings>) => {
    setSettings((known) => ({ ...known, ...part }));
    if (part.mode !== undefined) void dispatch(AppCreateAction.SetTheme(part.mode));
  };

  const change = async (part: Partial<Settings>) => {
    show(part);
    const timer = setTimeout(() => setSaving(true), patience);
    try {
      await saveSettings(part);
    } catch (error) {
      ToastError(`Lỗi: ${reasonOf(error)}`);
      show(await readSettings());
    }
    clearTimeout(timer);
    setSaving(false);
  };

  return { settings, isSaving, change };
}
