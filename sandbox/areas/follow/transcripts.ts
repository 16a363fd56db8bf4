/*
 * Answers a request for the transcript of a call with a fixed conversation, fitted to the
 * follow-up that holds the recording. The sentences are the same for each call; the channels and
 * the details of call and customer vary.
 */
import type { TranscriptSentence } from '@/api/record/follow/transcript';
import { type Operations, Refusal } from '../../backend/operation';
import { customers } from '../customer/customers';
import { followUps } from './followUps';

/** The agent and the customer by turns, the agent first. */
const conversation = [
  '您好，这里是栖岸房产，打扰您一分钟可以吗？',
  '嗯，你说。',
  '您之前关注的小区新出了两套三房，一套南北通透，一套带装修，价格都比上个月低了一些。我把户型图和最近三个月的成交价都整理好了，您方便的话我微信发给您先看看，有问题随时问我。',
  '可以，先发给我吧。学区那边现在是什么政策？我听说今年又有变化，一套房子五年只能用一个名额，是这样吗？',
  '是的，五年一个学位，我会帮您先核实这两套房的学位有没有被占用。',
  '好。',
  '那周六上午十点，我们在小区南门见？',
  '周六可以，到时候电话联系。',
];

export const transcripts: Operations = {
  translateRecord: ({ params, firm }) => {
    const found = followUps(firm).find((one) => one.relatedRecordId === params.relatedRecordId);
    if (!found) throw new Refusal(40040, '通话记录不存在');
    // Only an outgoing call, mode 1, has the agent as the caller.
    const isCaller = Number(found.followUpMode) === 1;
    const customer = customers(firm).find((one) => one.myCustomerNo === found.myCustomerNo);
    const { name, sex } = JSON.parse(customer?.contactsBase ?? '{}');
    const sentences = conversation.map((Text, i): TranscriptSentence => {
      const isAgent = i % 2 === 0;
      // Channel 0 belongs to whoever called: the agent in an outgoing call, the customer in an
      // incoming one. Sentences begin at 800, 3700, 6600 and so on.
      return { ChannelId: isAgent === isCaller ? 0 : 1, BeginTime: 800 + i * 2900, Text };
    });
    return {
      backJson: JSON.stringify(sentences),
      startTime: found.createTime,
      isCaller: Number(isCaller),
      name,
      sex,
      avatar: customer?.customerAvatar,
      levelId: customer?.levelId,
      statusId: customer?.statusId,
      createId: found.followUpEmployee,
    };
  },
};
