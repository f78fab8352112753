import { TokenReq } from "../../TokenReq";

/** Asks how much the player has paid in a span of time, given in milliseconds. */
export class Indent_Timepay_Req extends TokenReq<"indent_timepay"> {
    constructor() {
        super("indent_timepay", true);
    }

    send(start: number, end: number): void {
        this.post({ start, end });
    }
}
