import { TxtUtils } from "../../core/utils/TxtUtils";

const HOUR = 3600;

/** A time on an escort's road: hours and minutes, and in its last hour minutes and seconds. */
export const roadTime = (seconds: number): string =>
    seconds < HOUR ? TxtUtils.convertTimeMS(seconds, true) : TxtUtils.convertTimeDHMS(seconds);
