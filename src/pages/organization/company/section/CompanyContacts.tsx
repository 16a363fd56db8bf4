/*
 * Shows a company's first and second contact as two boxes in a card. The record holds them as flat
 * fields with a prefix, and they are gathered into entries of one shape so that the same markup
 * can draw both. With settle set, the links to add, edit and delete are left out.
 */
import Plus from 'lucide-react-native/icons/plus';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { StyleSheet, View } from 'react-native';
import type { CompanyDetail } from '@/api/record/organization/companyDetail';
import { CardButton, DetailCard } from '@/components/record/detail/DetailCard';
import { PersonBox } from '@/components/record/detail/PersonBox';
import { EditLink } from '@/components/ui/button/EditLink';
import { notYet } from '@/components/ui/notYet';

/** The people to talk to at a company. */
export function CompanyContacts({ company, settle }: { company: CompanyDetail; settle: boolean }) {
  // Both entries are there whatever the record holds, so a company without a second contact still
  // gets its box, with dashes for the phone and the position. The title is also the React key and
  // part of the button labels, so it has to differ between entries.
  const contacts = [
    {
      title: '第一联系人',
      photo: company.firstContactAvatar,
      name: company.firstContactName,
      facts: [company.firstContactPhone || '—', company.firstContactPosition || '—'],
    },
    {
      title: '第二联系人',
      photo: company.secondContactAvatar,
      name: company.secondContactName,
      facts: [company.secondContactPhone || '—', company.secondContactPosition || '—'],
    },
  ];
  return (
    <DetailCard title="联系人" right={!settle && <EditLink icon={Plus} label="新增" onPress={notYet} />}>
      <View style={styles.list}>
        {contacts.map(({ title, photo, name, facts }) => (
          <PersonBox key={title} hiddenSex info={{ photo, name }} tag={title} facts={facts}>
            {!settle && (
              <View style={styles.buttons}>
                <CardButton icon={SquarePen} label={`编辑${title}`} onPress={notYet} />
                <CardButton icon={Trash2} label={`删除${title}`} onPress={notYet} />
              </View>
            )}
          </PersonBox>
        ))}
      </View>
    </DetailCard>
  );
}

const styles = StyleSheet.create({
  list: { gap: 10 },
  buttons: { flexDirection: 'row', gap: 8 },
});
