import { PlaceStrip } from '../PlaceStrip';

/** Where a punch would be made. */
export const PunchPointRow = ({ address }: { address?: string }) => <PlaceStrip label="打卡点：" address={address} />;
