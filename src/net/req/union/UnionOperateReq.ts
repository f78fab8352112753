import { Lang } from "../../../config/Lang";
import { SceneID } from "../../../core/scene/SceneID";
import { Notice } from "../../../model/notify";
import type { Reply } from "../../BaseReq";
import { TokenReq } from "../../TokenReq";

/** A request of a guild's member, who may have lost the guild (1) or his rank (2) meanwhile. */
export class UnionOperateReq<Data = unknown, Result = Data> extends TokenReq<[result: Result]> {
    constructor(route: string) {
        super(route, true);
    }

    override decodeData({ content }: Reply<{ type: number; data: Data }>): void {
        const { type, data } = content;
        if (type === 1 || type === 2) {
            Notice.confirm(Lang.load(type === 1 ? 720 : 721), this.changeHome, this);
            this.drop("home");
        } else this.confirmData(data);
    }

    confirmData(data: Data): void {
        this.finish(data as unknown as Result);
    }

    changeHome(): void {
        Notice.scene(SceneID.HOME);
    }
}
