import { StyleSheet } from 'react-native';
import { anonymities, identities, type ReplyRecord } from '@/api/record/house/comment';
import { Txt } from '@/components/ui/Txt';
import { Avatar } from '@/components/ui/tag/Avatar';
import { colors } from '@/components/ui/theme';

/** The writer of a comment or a reply, anonymous if they chose to be, and whether they are a broker or an owner. */
export function WriterName({ written: { anonymity, identity, createIdInfo } }: { written: ReplyRecord }) {
  const isNamed = Number(anonymity) === anonymities.named;
  return (
    <>
      <Avatar size={35} photo={isNamed ? createIdInfo?.photo : undefined} />
      <Txt numberOfLines={1} style={styles.name}>
        {isNamed ? createIdInfo?.name || '—' : '匿名'}
      </Txt>
      <Txt size={10} color="success" style={styles.identity}>
        {Number(identity) === identities.broker ? '经纪人' : '我是业主'}
      </Txt>
    </>
  );
}

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  identity: {
    flexShrink: 0,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.successBg,
  },
});
