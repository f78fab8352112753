import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { num } from "../cells";

export interface ServerInforVORow {
    sid: number;
    name: string;
    /** Opening time as shown. */
    time?: string;
    /** Channels whose players see it, joined by "&". */
    channel: string;
}

/** A game server with saves of its own. */
export class ServerInforVO {
    readonly sid: number;
    readonly name: string;
    readonly time: string;
    readonly channelArr: number[];

    constructor(row: ServerInforVORow) {
        this.sid = num(row.sid);
        this.name = row.name ?? "";
        this.time = row.time ?? "";
        this.channelArr = ArrayUtils.stringToNumArr(row.channel);
    }
}
