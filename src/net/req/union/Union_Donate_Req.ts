import { Time } from "../../../engine/Time";
import type { Beside } from "../../api/store";
import { StoreProxy } from "../../store/StoreProxy";
import { UnionOperateReq } from "./UnionOperateReq";

/** Gives the guild's new experience. Retries carry the same idempotency key, so a donation counts only once. */
export class Union_Donate_Req extends UnionOperateReq<"union_donate"> {
    private once = "";

    constructor() {
        super("union_donate");
    }

    send(donation: number): void {
        if (!this.once.startsWith(`${donation}.`)) this.once = `${donation}.${Time.now()}`;
        this.post(donation, true);
    }

    protected override get beside(): Partial<Beside> {
        return { once: this.once };
    }

    override confirmData(exp: number): void {
        StoreProxy.instance.store.hold("donation", this.once);
        this.once = "";
        super.confirmData(exp);
    }
}
