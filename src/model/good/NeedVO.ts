/*
 * Ties a cost to the bag: the row is looked up once and kept, while the owned amount is read anew
 * on each access, so the text and its colour follow the current stock.
 */
import { AmountData } from "../../config/AmountData";
import type { GoodInforVO } from "../../config/goods/GoodInforVO";
import { TxtUtils } from "../../core/utils/TxtUtils";
import { Ink } from "../../engine/inks";
import { GoodProxy } from "./GoodProxy";
import { GoodUtils } from "./GoodUtils";

/** One cost: an amount of a good. */
export class NeedVO extends AmountData {
    private _baseInfo: GoodInforVO | null = null;

    get baseInfo(): GoodInforVO {
        // Only a found row is kept; after a null the next access looks again.
        this._baseInfo ??= GoodProxy.instance.getInfo(this.id);
        return this._baseInfo!;
    }

    get isLack(): boolean {
        return GoodUtils.isLack(this.id, this.amount);
    }

    /** Text with the amounts owned and needed, or only the latter where numbers are long. */
    get amountInfor(): string {
        const { amount } = this;
        const owned = GoodProxy.instance.getNum(this.id);
        // Owning 5 of 20 shows "5/20"; a need of 100 or more, or a stock of 10000 or more, shows
        // the need alone.
        return TxtUtils.setColor(amount >= 100 || owned >= 10_000 ? amount : `${owned}/${amount}`, this.colour);
    }

    parseInfor(coloured = false): string {
        const text = `${this.baseInfo.name}×${this.amount}`;
        return coloured ? TxtUtils.setColor(text, this.colour) : text;
    }

    private get colour(): Ink {
        return this.isLack ? Ink.missing : Ink.good;
    }
}
