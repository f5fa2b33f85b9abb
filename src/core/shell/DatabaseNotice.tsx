import { useEffect, useState } from 'react';
import { AppModal } from '@/components/modal/AppModal';
import { EmptyState } from '@/components/view/EmptyState';
import { restart } from '@/platform/updates';
import { onDatabaseInUse } from '@/storage/database';

/** Covers everything when another browser tab has the database open, because this one can't save anything. */
export function DatabaseNotice() {
  const [inUse, setInUse] = useState(false);
  useEffect(() => onDatabaseInUse(() => setInUse(true)), []);
  return (
    <AppModal visible={inUse} isLocked onClose={() => setInUse(false)}>
      <EmptyState
        icon="clone"
        text="Ứng dụng đang mở ở một thẻ khác"
        detail="Hãy dùng thẻ đó, hoặc đóng nó rồi thử lại ở đây."
        onRetry={restart}
        style={{ flex: 1 }}
      />
    </AppModal>
  );
}
