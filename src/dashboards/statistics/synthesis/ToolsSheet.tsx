import { useState } from 'react';
import { SwitchRow } from '@/components/form/SwitchRow';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';

interface Tools {
  isOnlyEntered: boolean;
  onTurn: (isOnlyEntered: boolean) => void;
}

function ToolsSheet({ payload }: SheetProps<Tools>) {
  const [isOn, setOn] = useState(payload.isOnlyEntered);
  const turn = (next: boolean) => {
    setOn(next);
    payload.onTurn(next);
  };
  return (
    <>
      <SheetTitle>Công cụ</SheetTitle>
      <SwitchRow icon="keyboard" title="Xem dữ liệu đã nhập" on={isOn} onTurn={turn} />
    </>
  );
}

export const showTools = registerSheet('ref_toolsSheet', ToolsSheet);
