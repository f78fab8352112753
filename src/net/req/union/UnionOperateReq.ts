import { Lang } from "../../../config/Lang";
import { SceneID } from "../../../core/scene/SceneID";
import { LordProxy } from "../../../model/lord/LordProxy";
import { Notice } from "../../../model/notify";
import { UnionProxy } from "../../../model/union/UnionProxy";
import type { Answered, Reply } from "../../api/Api";
import type { MemberApi, Operated } from "../../api/union";
import { NetText } from "../../NetText";
import { TokenReq } from "../../TokenReq";

/** What a member gets when he may do it. */
export type OperatedData<R extends keyof MemberApi> = Extract<Answered<R>, { type: 0 }>["data"];

/** A request of a guild's member, who may have lost the guild (1) or his rank (2) meanwhile. */
export class UnionOperateReq<R extends keyof MemberApi, Result = OperatedData<R>> extends TokenReq<R, [result: Result]> {
    constructor(route: R) {
        super(route, true);
    }

    override decodeData({ content }: Reply<Operated<unknown>>): void {
        const { type, data } = content;
        if (type === 1) this.forgetUnion();
        if (type === 1 || type === 2) {
            Notice.confirm(Lang.load(type === 1 ? NetText.NOT_IN_UNION : NetText.RANK_CHANGED), this.changeHome, this);
            this.drop("home");
        } else this.confirmData(data as OperatedData<R>);
    }

    /** The lord is without a guild from now on. */
    protected forgetUnion(): void {
        UnionProxy.instance.initilize(0);
        LordProxy.instance.setUnion(false);
    }

    confirmData(data: OperatedData<R>): void {
        this.finish(data as unknown as Result);
    }

    changeHome(): void {
        Notice.scene(SceneID.HOME);
    }
}
