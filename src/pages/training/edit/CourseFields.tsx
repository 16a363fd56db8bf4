/*
 * Lays out the inputs of a course draft and keeps no state of its own. Every input shows a value
 * from the draft and hands its change back to the parent, whose next draft decides which inputs
 * appear. The price fields depend on the course being paid, and the end date also on the free
 * period being limited.
 */
import dayjs from 'dayjs';
import { coursePrices, courseScopes, courseTags, freePeriods } from '@/api/record/training/train';
import { CardSelect } from '@/components/form/choice/CardSelect';
import { CardSingleDate } from '@/components/form/choice/CardSingleDate';
import { CardSwitch } from '@/components/form/choice/CardSwitch';
import { CardTextInput } from '@/components/form/text/CardTextInput';
import { courseTypes } from '@/components/tutorial/courseTypes';
import { isPaid } from '../course/courseFacts';
import { CourseCities } from './CourseCities';
import { type CourseDraft, isLimited, textOf } from './courseDraft';

interface CourseFieldsProps {
  draft: CourseDraft;
  /**
   * Gets only the fields that changed, so the parent has to merge them into the draft. Switching
   * the charge in either direction also sends an empty `payAmount`, so an old price doesn't come
   * back.
   */
  change(part: Partial<CourseDraft>): void;
}

/**
 * The draft's `showFlag` goes through `textOf` before it is matched with these ids.
 */
const scopes = [
  { id: courseScopes.company, name: '本公司' },
  { id: courseScopes.platform, name: '全平台' },
];

/** The fields of a course: its facts, who sees it, and what it costs. */
export function CourseFields({ draft, change }: CourseFieldsProps) {
  // Matters only inside the paid part. Switching to free hides the free period, its end date and
  // the free seconds without clearing them, so they show again if the course is switched back to
  // paid. The latest end date is ten years from the day of rendering.
  const limited = isLimited(draft);
  return (
    <>
      <CardTextInput
        required
        label="课程名称"
        value={draft.courseName}
        changeValue={(courseName) => change({ courseName })}
      />
      <CardSelect
        required
        label="课程分类"
        options={courseTypes}
        unknown="未知"
        value={textOf(draft.courseType)}
        changeValue={(courseType) => change({ courseType })}
      />
      <CardSelect
        required
        multiple
        label="课程标签"
        kvKey={courseTags}
        value={draft.courseTag}
        changeValue={(courseTag) => change({ courseTag })}
      />
      <CardSelect
        required
        label="公开权限"
        options={scopes}
        unknown="未知"
        value={textOf(draft.showFlag)}
        changeValue={(showFlag) => change({ showFlag })}
      />
      <CourseCities value={draft.cityCode} changeValue={(cityCode) => change({ cityCode })} />
      <CardSwitch
        required
        label="收费"
        value={isPaid(draft)}
        changeValue={(on) => change({ payFlag: on ? coursePrices.paid : coursePrices.free, payAmount: '' })}
      />
      {isPaid(draft) && (
        <>
          <CardTextInput
            required
            isDouble
            keyboardType="numeric"
            label="收费金额(元)"
            value={draft.payAmount}
            changeValue={(payAmount) => change({ payAmount })}
          />
          <CardSwitch
            required
            label="限时免费"
            tips="限时免费"
            value={limited}
            changeValue={(on) => change({ tempFreeFlag: on ? freePeriods.limited : freePeriods.none })}
          />
          {limited && (
            <CardSingleDate
              required
              label="免费截止时间"
              timeStr="YYYY-MM-DD"
              maxDate={dayjs().add(10, 'year').format('YYYY-MM-DD')}
              value={draft.tempFreeEndTime}
              changeValue={(tempFreeEndTime) => change({ tempFreeEndTime })}
            />
          )}
          <CardTextInput
            isInt
            keyboardType="numeric"
            label="免费观看时间(秒)"
            value={draft.freeWatchDuration}
            changeValue={(freeWatchDuration) => change({ freeWatchDuration })}
          />
        </>
      )}
    </>
  );
}
