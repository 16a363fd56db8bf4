/*
 * Fills in a viewing's sign-ins, recordings, attachments, approval and log the first time its page
 * is asked for. The random numbers come from one generator made from the customer and the time of
 * creation, and they are drawn in a fixed sequence, so a new draw in the middle changes what
 * follows it. The steps share `note`, which collects the log while the details are made. The
 * result is written onto the viewing itself, and its `log` then marks the work as done.
 */
import type { HouseLog } from '@/api/record/house/houseLog';
import { type AttachmentGroup, type AttachmentKey, nameMap } from '@/api/record/viewing/attachment';
import {
  type ApprovalInfo,
  approvalStatuses,
  type RecordingEntry,
  type SignInEntry,
  signInLabels,
} from '@/api/record/viewing/takeLook';
import { hour, minute } from '../../durations';
import type { Firm } from '../../firm';
import { type Place, places } from '../../map/places';
import { pick, randomBy } from '../../pictures/randomBy';
import { timeText } from '../../timeText';
import type { Viewing } from './viewings';

type WithLog = Viewing & { log: HouseLog[] };

/** What only a viewing's own page tells; of those that were there from the start it is made when first asked for. */
export function detailed(viewing: Viewing, firm: Firm): WithLog {
  // Without this, each visit would make new ids and a new log, and would overwrite what was there.
  if (viewing.log) return viewing as WithLog;
  const random = randomBy(`viewing ${viewing.customerId} ${viewing.createTime}`);
  const { employeeId = '', keepEmployeeId = '', createTime } = viewing;
  const start = new Date(createTime).getTime();
  // Whoever started the viewing stands first, followed by the companions, whose ids are joined by
  // "|". Empty parts are dropped so that nobody without an id is picked.
  const people = [employeeId, ...keepEmployeeId.split('|').filter(Boolean)];
  const someone = () => pick(people, random) ?? employeeId;
  const log: HouseLog[] = [];
  // No entry may be later than the firm's opening, so later times are cut to it. New entries go to
  // the front.
  const note = (at: number, createId: string, remarks: string) =>
    void log.unshift({ id: firm.newId('LG'), createId, createTime: timeText(Math.min(at, firm.openedAt)), remarks });

  note(start, employeeId, '发起了带看');
  const place = pick(places as [Place, ...Place[]], random);
  // Makes one to five sign-ins, twelve minutes apart, so the fifth comes 48 minutes after the
  // start.
  const signs = Array.from({ length: 1 + Math.floor(random() * 5) }, (_, n): SignInEntry => {
    const at = start + n * 12 * minute;
    const who = n ? someone() : employeeId;
    // The first sign-in lies exactly on the place. The later ones are moved by up to 0.003 degrees
    // either way and rounded to six decimals.
    const near = (degrees: number) => Number((degrees + (n && (random() - 0.5) * 0.006)).toFixed(6));
    if (n) note(at, who, '签到了带看');
    // Only the second and fourth sign-ins have a remark and a picture; for the others `n % 2` is
    // 0, and spreading 0 adds nothing.
    return {
      addressName: `江苏省苏州市${place.district}${place.address}${place.name}${n ? '附近' : ''}`,
      label: n ? signInLabels.manual : signInLabels.start,
      createTime: timeText(at),
      employeeId: who,
      latitude: near(place.latitude),
      longitude: near(place.longitude),
      ...(n % 2 && { remark: '客户很满意采光，想再看看同户型的高楼层', src: [`oss://room/${start}-${n}.webp`] }),
    };
  });
  // Makes none, one or two recordings, noted 15 and 30 minutes after the start.
  const lookRecording = Array.from({ length: Math.floor(random() * 3) }, (_, n): RecordingEntry => {
    note(start + (n + 1) * 15 * minute, employeeId, '上传了带看录音');
    const [file, duration] = n ? ['call-2.mp3', 11] : ['call-1.mp3', 23];
    return { uid: firm.newId('MD'), src: `oss://media/${file}`, duration, employeeId };
  });
  // The approver is one of the companions; the starter steps in when there are none.
  const approvalInfo = approval(viewing, start, pick(people.slice(1), random) ?? employeeId, note);
  // Sorting is needed because the entries were noted group by group: a recording at 15 minutes
  // comes after a sign-in at 48. Entries with equal times keep their order, with the one noted
  // last in front.
  return Object.assign(viewing, {
    lookSign: JSON.stringify(signs),
    lookRecording: JSON.stringify(lookRecording),
    attachment: JSON.stringify(attachments(start, random, firm)),
    approvalInfo: approvalInfo && JSON.stringify(approvalInfo),
    log: log.toSorted((a, b) => (b.createTime ?? '').localeCompare(a.createTime ?? '')),
  });
}

function approval(
  { approvalStatus, employeeId = '' }: Viewing,
  start: number,
  approver: string,
  note: (at: number, who: string, remarks: string) => void,
): ApprovalInfo | undefined {
  // A viewing that was never submitted leaves no trace of an approval, neither here nor in the
  // log.
  if (!approvalStatus || approvalStatus === approvalStatuses.open) return undefined;
  note(start + hour, employeeId, '提交了审批');
  const asked = { applicant: employeeId, applicantTime: timeText(start).slice(0, 10).replaceAll('-', '/') };
  // Still under review, so there is an applicant but no approver and no second entry in the log.
  if (approvalStatus === approvalStatuses.underReview) return asked;
  // A status that is neither open, under review nor rejected counts as approved from here on.
  const isRejected = approvalStatus === approvalStatuses.rejected;
  note(start + 2 * hour, approver, isRejected ? '驳回了审批' : '同意了审批');
  return { ...asked, approver, ...(isRejected && { reason: '缺少带看单照片，请补充后重新提交' }) };
}

/**
 * Each kind of attachment appears with a chance of 0.4 and then holds one to four items, a minute
 * apart. The filter draws for all kinds before the first count is drawn. Videos also need a cover
 * and a duration, while other kinds have just a picture.
 */
const attachments = (start: number, random: () => number, firm: Firm): AttachmentGroup[] =>
  (Object.keys(nameMap) as AttachmentKey[])
    .filter(() => random() < 0.4)
    .map((id) => ({
      id,
      imageInfo: Array.from({ length: 1 + Math.floor(random() * 4) }, (_, n) => ({
        uid: firm.newId('MD'),
        createTime: start + n * minute,
        ...(id === 'lookVideo'
          ? { src: 'oss://media/tour.mp4', cover: `oss://room/${start}-tour${n}.webp`, duration: 12 }
          : { src: `oss://${id === 'lookPhoto' ? 'room' : 'plan'}/${id}-${start}-${n}.webp` }),
      })),
    }));
