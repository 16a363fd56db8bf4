/*
 * Collects the name, identity number, place and optional referrer of a newly registered account,
 * saves them and then signs the user in. A successful write stores what was entered as the
 * completion and opens the success dialog; closing that dialog merges the completion into the
 * registration kept from the store and passes both to handleLoginSuccess. The place starts from
 * the phone's position and changes through the city picker.
 */
import IdCard from 'lucide-react-native/icons/id-card';
import UserRound from 'lucide-react-native/icons/user-round';
import UserRoundPlus from 'lucide-react-native/icons/user-round-plus';
import { useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import type { PlaceCodes } from '@/api/record/app/place';
import type { UserInfo } from '@/api/record/app/signIn';
import { getIdCardInfo } from '@/api/value/idCardValidator';
import { withinLength } from '@/components/form/text/withinLength';
import { CityPicker } from '@/components/picker/city/CityPicker';
import { toPlace } from '@/components/picker/city/place';
import { Button } from '@/components/ui/button/Button';
import { ScrollView } from '@/components/ui/scroll/ScrollView';
import { store } from '@/store/store';
import { useWrite } from '@/store/useWrite';
import { InputRow } from '../fields/InputRow';
import { handleLoginSuccess } from '../steps/handleLoginSuccess';
import { PlaceRow } from './PlaceRow';
import { RegisterSuccessDialog, type RegisterSuccessDialogHandle } from './RegisterSuccessDialog';
import { usePlace } from './usePlace';

/** What the form adds to the user. */
type Completion = Pick<
  UserInfo,
  'name' | 'gender' | 'identityCard' | 'recommendName' | 'referralEmployeeId' | keyof PlaceCodes
>;

/** `token` is the new account's: nobody is signed in yet. */
export function AdditionInfoForm({ token }: { token: string }) {
  // The write, the place lookup and the city picker are each handed this header, since no session
  // supplies one yet.
  const bearer = `Bearer ${token}`;
  // Read once on mount and then held here, so later changes to the store, such as AdditionInfo
  // clearing the entry, do not reach the form.
  const [registered] = useState(() => store.getState().commonInfo.registerInfo);
  const [name, setName] = useState('');
  const [identityCard, setIdentityCard] = useState('');
  const [referralCode, setReferralCode] = useState('');
  const [picking, setPicking] = useState(false);
  const { place, choose, names } = usePlace(bearer);
  const { write, writing } = useWrite();
  // Set just before the dialog opens and read when it closes; until then it is undefined, and
  // spreading it adds nothing.
  const [completed, setCompleted] = useState<Completion>();
  const dialog = useRef<RegisterSuccessDialogHandle>(null);
  const identityField = useRef<TextInputInstance>(null);
  const referrerField = useRef<TextInputInstance>(null);
  // The place and the referral code may stay empty; a name and 18 characters are enough to enable
  // the button.
  const complete = name !== '' && identityCard.length === 18;

  const submit = () => {
    // The keyboard's submit key calls this as well and does not pass through the disabled button,
    // so the check is needed here too.
    if (!complete) return;
    write({
      fetchName: 'updateSoloInfo',
      params: { name, identityCard, referralCode, ...toPlace(place) },
      token: bearer,
      success: (referrer) => {
        // Both the name and the id of the referrer are needed; if either is empty, the result is
        // falsy and its spread below adds no referral fields.
        const referred = referrer.name &&
          referrer.employeeId && { recommendName: referrer.name, referralEmployeeId: referrer.employeeId };
        // The form does not ask for the gender but takes it from the identity number: F becomes 女,
        // and another result becomes 男.
        const gender = getIdCardInfo(identityCard).gender === 'F' ? '女' : '男';
        setCompleted({ name, gender, identityCard, ...referred, ...toPlace(place) });
        dialog.current?.show();
      },
    });
  };

  const enter = () => {
    // If no registration was stored, the token with an empty user takes its place. The employee id
    // is then undefined, no name entry matches, and the user consists of the entered values alone.
    const { res = { token, userInfo: {} as UserInfo }, trans = {} } = registered ?? {};
    const { employeeId } = res.userInfo;
    // The names are from before the form, and would win over what was entered here.
    const known = trans[employeeId] && { [employeeId]: { ...trans[employeeId], ...completed } };
    // The completion is spread last, so a name typed here replaces the one in the registration;
    // name entries of other ids pass through unchanged.
    handleLoginSuccess({ ...res, userInfo: { ...res.userInfo, ...completed } }, { ...trans, ...known });
  };

  return (
    <ScrollView contentContainerStyle={styles.form}>
      <InputRow leading={UserRound} placeholder="请输入姓名" value={name} onChangeText={setName} next={identityField} />
      <InputRow
        ref={identityField}
        leading={IdCard}
        placeholder="请输入身份证号码"
        value={identityCard}
        // Not by `maxLength`: the system would cut a pasted number before its spaces are removed.
        onChangeText={(text) => setIdentityCard(withinLength(text.replace(/\s/g, ''), identityCard, 18))}
        next={referrerField}
      />
      <PlaceRow place={place} names={names} onPress={() => setPicking(true)} />
      <InputRow
        ref={referrerField}
        leading={UserRoundPlus}
        placeholder="请输入推荐人账号"
        maxLength={6}
        value={referralCode}
        onChangeText={setReferralCode}
        onSubmitEditing={submit}
      />
      <Button
        label="确认注册"
        size="large"
        square
        disabled={!complete}
        busy={writing}
        onPress={submit}
        style={styles.button}
      />
      <CityPicker
        visible={picking}
        title="城市-区域-商圈"
        level={3}
        value={place}
        token={bearer}
        onChange={(chosen) => {
          choose(chosen);
          setPicking(false);
        }}
        onClose={() => setPicking(false)}
      />
      <RegisterSuccessDialog ref={dialog} callback={enter} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 32, paddingTop: 16 },
  button: { marginTop: 40 },
});
