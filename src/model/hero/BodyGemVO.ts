/*
 * Keeps one socket as two numbers, an open flag and a good's id, which HeroBodyVO saves and
 * restores. The gem's row is looked up from the id at each read, so changing the id is enough to
 * change the gem.
 */
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { Lang } from "../../config/Lang";
import { snum } from "../../core/snum";
import { GoodProxy } from "../good/GoodProxy";
import { ModelText } from "../ModelText";
import { AttUtils } from "./AttUtils";

/** A gem socket of a slot. */
export class BodyGemVO {
    readonly index: snum;
    /** 1 once opened. */
    readonly open = new snum();
    /** The good in it, 0 for none. */
    readonly gemID = new snum();

    constructor(index: number) {
        this.index = new snum(index);
    }

    get baseInfo(): GoodInforVO | null {
        return GoodProxy.instance.getInfo(this.gemID.v);
    }

    get isOpen(): boolean {
        return this.open.v >= 1;
    }

    get hasGem(): boolean {
        return this.gemID.v > 0;
    }

    get str(): string {
        if (!this.isOpen) return Lang.load(ModelText.SOCKET_CLOSED);
        // Both no gem and an id without a row end up falsy here and show the socket as empty.
        const gem = this.hasGem && this.baseInfo;
        return gem ? `${gem.name}：${AttUtils.format(gem.gemAtt, gem.gemValue, "+")}` : Lang.load(ModelText.SOCKET_EMPTY);
    }
}
