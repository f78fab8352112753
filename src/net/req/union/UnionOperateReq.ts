import { Lang } from "../../../config/Lang";
import { SceneID } from "../../../core/scene/SceneID";
import { Notice } from "../../../model/notify";
import type { Answered, ReplyTo } from "../../api/Api";
import type { MemberApi } from "../../api/union";
import { NetText } from "../../NetText";
import { Session } from "../../Session";
import { TokenReq } from "../../TokenReq";

/** What a member gets when he may do it. */
type OperatedData<R extends keyof MemberApi> = Extract<Answered<R>, { type: 0 }>["data"];

/** A request of a guild's member, who may have lost the guild (1) or his rank (2) meanwhile. */
export class UnionOperateReq<R extends keyof MemberApi, Result = OperatedData<R>> extends TokenReq<R, [result: Result]> {
    constructor(route: R) {
        super(route, true);
    }

    override decodeData({ content }: ReplyTo<R>): void {
        const { type, data } = content;
        if (type === 1) Session.leaveUnion();
        if (type === 1 || type === 2) {
            Notice.confirm(Lang.load(type === 1 ? NetText.NOT_IN_UNION : NetText.RANK_CHANGED), this.changeHome, this);
            this.drop("home");
        } else this.confirmData(data as OperatedData<R>);
    }

    confirmData(data: OperatedData<R>): void {
        this.finish(data as unknown as Result);
    }

    changeHome(): void {
        Notice.scene(SceneID.HOME);
    }
}
