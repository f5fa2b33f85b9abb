import { use, useState } from 'react';
import { FaultPlace, useOnFault } from '@/components/form/fault';
import { Tabs } from '@/components/tabs/Tabs';
import { removeDuplicate } from '@/core/format/lists';
import type { InformationField, Values } from './fields';
import { ViewShopInfo } from './ViewShopInfo';

interface Props {
  fields: readonly InformationField[];
  values: Values;
  isOpen: boolean;
  onChange: (entry: Values) => void;
}

/** The fields in tabs by group. The first field of a group names its tab. */
export function InformationTabs({ fields, ...form }: Props) {
  const groups = removeDuplicate(fields, 'groupId');
  const [index, setIndex] = useState(0);
  useOnFault(use(FaultPlace), ({ at }) => {
    const wrong = fields.find(({ key }) => key === at.field);
    if (wrong) setIndex(groups.findIndex(({ groupId }) => groupId === wrong.groupId));
  });
  return (
    <Tabs
      tabs={groups.map(({ groupId, groupName }) => ({ key: String(groupId), title: groupName }))}
      index={index}
      onIndex={setIndex}
      swipe={false}
      renderPage={({ key }) => (
        <ViewShopInfo dataByGroup={fields.filter(({ groupId }) => String(groupId) === key)} {...form} />
      )}
    />
  );
}
