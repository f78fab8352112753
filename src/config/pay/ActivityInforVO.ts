import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { TimeData } from "../../core/utils/TimeData";
import { TimeProxy } from "../../net/clock/TimeProxy";
import { ChannelProxy } from "../../platform/ChannelProxy";
import { BaseInforVO, type BaseInforVORow } from "../BaseInforVO";
import { Lang } from "../Lang";
import { RowText } from "../RowText";

export interface ActivityInforVORow extends BaseInforVORow {
    /**
     * 1 roulette, 2 top-up reward, 3 grid box, 4 an outside page, 5 party packs, 6 hell growth pass, 100 bird arena, 200 solo ladder.
     */
    id: number;
    name?: string;
    /** First and last day, as 2030/01/31; without a last one it goes on. */
    start: string;
    end?: string;
    /** Key of its state in the save, never to be changed. */
    label: string;
    /** Channels that do not have it, joined by "&". */
    channel?: string;
}

/** An activity between two dates on the server's calendar. */
export class ActivityInforVO extends BaseInforVO {
    readonly name: string;
    readonly startStr: string;
    private readonly end?: string;
    readonly label: string;
    private readonly banned: number[];

    constructor(row: ActivityInforVORow) {
        super(row);
        this.name = row.name ?? "";
        this.startStr = row.start ?? "";
        this.end = row.end;
        this.label = row.label ?? "";
        this.banned = row.channel ? ArrayUtils.stringToNumArr(row.channel) : [];
    }

    get startStamp(): number {
        return TimeData.parse(this.startStr);
    }

    get endStamp(): number {
        return this.end === undefined ? Number.MAX_SAFE_INTEGER : TimeData.parse(`${this.end} 23:59:59`);
    }

    get endStr(): string {
        return this.end ?? Lang.load(RowText.FURTHER_NOTICE);
    }

    get icon(): string {
        return `ICON_ACTIVITY${this.id}_png`;
    }

    /** Never true when a date cannot be read. */
    get isOpen(): boolean {
        const now = TimeProxy.instance.cur.stamp;
        return this.startStamp <= now && now <= this.endStamp;
    }

    get isBanChannel(): boolean {
        return this.banned.includes(ChannelProxy.instance.curInfo.id);
    }
}
