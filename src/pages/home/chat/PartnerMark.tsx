import Employee from 'lucide-react-native/icons/briefcase-business';
import Consumer from 'lucide-react-native/icons/user-round';
import { View } from 'react-native';
import { colors } from '@/components/ui/theme';

/** Ids of consumers begin with "C", those of employees don't. */
export const isConsumer = (userID: string) => userID.startsWith('C');

/** Tells whether a chat partner is a consumer or an employee. */
export const PartnerMark = ({ userID }: { userID: string }) => (
  <View accessible accessibilityLabel={isConsumer(userID) ? '客户' : '员工'}>
    {isConsumer(userID) ? <Consumer size={14} color={colors.warning} /> : <Employee size={14} color={colors.primary} />}
  </View>
);
