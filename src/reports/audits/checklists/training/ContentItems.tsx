import { FormGroup } from '@/components/form/FormGroup';
import { GroupedList } from '@/components/list/GroupedList';
import { isOn } from '@/core/format/read';
import type { ReportVisit } from '@/storage/send/sendReport';
import { GroupChoice, RowChoice } from './ItemChoices';
import { type Change, type Content, type ContentItem, photoTypeOf } from './rows';
import { TraineeCard } from './TraineeCard';

interface Props {
  content: Content;
  items: readonly ContentItem[];
  visit: ReportVisit;
  isOpen: boolean;
  onChange: (item: ContentItem, change: Change<ContentItem>) => void;
}

/** The inputs that the server defines for a training content: numbers, notes, and rows of lists. */
export const ContentItems = ({ content, items, visit, isOpen, onChange }: Props) => (
  <GroupedList
    rows={items}
    id="id"
    extraData={isOpen}
    renderRow={(item) => {
      const change = (values: Partial<ContentItem>) => onChange(item, () => values);
      const write = (text: string) => change({ textValue: text || null });
      return (
        <TraineeCard
          label={item.itemName}
          name={isOn(item.isUseGroup) ? undefined : 'itemValue'}
          value={item.itemValue}
          onCount={(itemValue) => change({ itemValue })}
          visit={visit}
          photoType={photoTypeOf.item(photoTypeOf.content(content), item)}
          isOpen={isOpen}
        >
          {isOn(item.isUseGroup) && <GroupChoice item={item} isOpen={isOpen} onChange={change} />}
          {isOn(item.isUseSelect) && <RowChoice item={item} isOpen={isOpen} onChange={change} />}
          {isOn(item.isUseText) && (
            <FormGroup
              key={item.id}
              multiline
              editable={isOpen}
              placeholder="Nhập ghi chú..."
              value={item.textValue ?? ''}
              handleChangeForm={write}
            />
          )}
        </TraineeCard>
      );
    }}
  />
);
