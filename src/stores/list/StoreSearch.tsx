import { FormGroup } from '@/components/form/FormGroup';

interface Props {
  text: string;
  onChange: (text: string) => void;
}

export const StoreSearch = ({ text, onChange }: Props) => (
  <FormGroup
    editable
    placeholder="Tìm kiếm cửa hàng"
    iconName="search"
    value={text}
    handleChangeForm={onChange}
    onClearTextAndroid={onChange}
  />
);
