/*
 * Shows text fields, radio buttons, action buttons, sliders and progress bars in their various
 * settings. FormPage holds the search text, the note, the password's visibility and the two slider
 * values, and passes each down with its setter. The radio pair keeps its answer in its own
 * component, and the read-only fields and progress bars use fixed values. Nothing is saved or
 * sent; some presses end in a toast.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FieldHead } from '@/components/form/FieldHead';
import { FormGroup } from '@/components/form/FormGroup';
import { ProgressBarCustom } from '@/components/form/ProgressBarCustom';
import { RadioButton } from '@/components/form/RadioButton';
import { SearchField } from '@/components/form/SearchField';
import { Slider } from '@/components/form/Slider';
import { shortestNote } from '@/core/format/validation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { AppText } from '@/core/view/AppText';
import { space, touch } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

export function FormPage() {
  const [search, setSearch] = useState('');
  // The warning depends on the length at each render, so it is worked out anew with every typed
  // character. The limit comes from shortestNote, but the message spells out its number by hand,
  // so the two have to be kept in step.
  const [note, setNote] = useState('');
  // True hides the password. The icon shows what a press will do: an eye while hidden, a crossed
  // eye while visible. The text itself is given as defaultValue and never enters this state.
  const [secret, setSecret] = useState(true);
  // Set through onChange alone, so the hint above the slider follows that callback only.
  const [visits, setVisits] = useState(4);
  // Set through both onMove and onChange, so the hint can follow the thumb during a drag. From 15
  // to 60 in steps of 5 there are ten stops, and the starting 30 is one of them.
  const [minutes, setMinutes] = useState(30);
  // The second progress bar gets 130 to show a value above 100. In the third, the text "35/100" is
  // separate from progressValue, so neither follows the other.
  return (
    <Examples>
      <Example title="Tìm kiếm">
        <SearchField placeholder="Tìm kiếm cửa hàng" value={search} onChange={setSearch} />
      </Example>
      <Example title="Có tiêu đề, có cảnh báo">
        <FormGroup
          editable
          title="Ghi chú"
          iconName="comment-alt"
          placeholder="Nhập ghi chú ở đây"
          multiline
          numberOfLines={3}
          value={note}
          handleChangeForm={setNote}
          isWarning={note.length < shortestNote}
          titleWarning="Vui lòng nhập ghi chú ít nhất 5 ký tự."
        />
      </Example>
      <Example title="Mật khẩu">
        <FormGroup
          editable
          title="Mật khẩu"
          iconName="lock"
          defaultValue="bí mật"
          isSecure={secret}
          useClearAndroid={false}
          iconRight={secret ? 'eye' : 'eye-slash'}
          rightFunc={() => setSecret(!secret)}
        />
      </Example>
      <Example title="Chỉ đọc">
        <FormGroup title="Họ tên" value="Nguyễn Thị Minh Anh" />
        <FormGroup title="Ngày sinh" value="24/12/1996" iconRight="calendar-alt" rightFunc={choose} nonBorder />
      </Example>
      <Example title="RadioButton">
        <YesNo />
      </Example>
      <Example title="ButtonAction">
        <View style={{ flexDirection: 'row', gap: space.m }}>
          {['call', 'mail', 'camera', 'images', 'close'].map((icon) => (
            <ButtonAction key={icon} iconName={icon} typeAction={icon} onPress={(action) => ToastSuccess(action)} />
          ))}
        </View>
      </Example>
      <Example title="Slider">
        <FieldHead title="Số lần ghé thăm" icon="redo" hint={`${visits} lần`} />
        <Slider label="Số lần ghé thăm" value={visits} maximum={30} onChange={setVisits} />
        <FieldHead title="Số phút đi trễ" icon="clock" hint={`${minutes} phút`} />
        <Slider
          label="Số phút đi trễ"
          value={minutes}
          minimum={15}
          maximum={60}
          step={5}
          onChange={setMinutes}
          onMove={setMinutes}
        />
      </Example>
      <Example title="ProgressBarCustom">
        <ProgressBarCustom viewPercent progressValue={64} />
        <ProgressBarCustom viewPercent progressValue={130} />
        <ProgressBarCustom progressValue={35} titleName="Doanh số" titleValue="35/100" />
      </Example>
    </Examples>
  );
}

/**
 * Declared below FormPage, which works because the component reads it while rendering, after the
 * module has finished loading.
 */
const choose = () => ToastSuccess('Chọn ngày');

/**
 * Builds a two-way choice in which the Pressable carries the radio role and checked state, and
 * RadioButton only receives the selected flag. The whole row, text included, takes the press and
 * is at least touch high.
 */
function YesNo() {
  // Undefined until the first press, so neither option starts selected. A press stores that
  // option's text, which replaces the other; no press returns to undefined.
  const [answer, setAnswer] = useState<string>();
  return (
    <View style={{ flexDirection: 'row', gap: space.xl }}>
      {['Có', 'Không'].map((text) => (
        <Pressable
          key={text}
          role="radio"
          aria-checked={answer === text}
          onPress={() => setAnswer(text)}
          style={{ minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s }}
        >
          <RadioButton selected={answer === text} />
          <AppText>{text}</AppText>
        </Pressable>
      ))}
    </View>
  );
}
