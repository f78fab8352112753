import type { PanelEvent } from "../../core/PanelEvent";
import { CenterPanel } from "../../core/panel/CenterPanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { GoodProxy } from "../../model/good/GoodProxy";
import { RewardUtils } from "../../model/good/RewardUtils";
import type { RewardVO } from "../../model/good/RewardVO";
import { Notice } from "../../model/notify";
import { emptyFields, readFields, WORD } from "../readFields";
import type { AGmMailUI } from "./AGmMailUI";

/** Writes a letter with attachments. */
export abstract class AGmMailPanel<UI extends AGmMailUI = AGmMailUI> extends CenterPanel<UI> {
    private readonly goods: RewardVO[] = [];

    /** Messages for an invalid attachment and for a sent letter. */
    constructor(
        private readonly missing: string,
        private readonly sent: string,
    ) {
        super(true, 0);
    }

    /** Resolves to null when the letter was refused or not sent. */
    protected abstract post(texts: string[], append: string): Promise<unknown>;

    override show(): void {
        super.show();
        this.reset();
    }

    private reset(): void {
        emptyFields(this._ui.txtGood, ...this._ui.fields);
        this.goods.length = 0;
        this.showGoods();
    }

    private showGoods(): void {
        this._ui.scroll.dataList = [...this.goods];
    }

    override onPanel({ nameType, data }: PanelEvent<UI, RewardVO>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnAdd") this.addGoods();
        else if (nameType === "btnDel") this.remove(data);
        else if (nameType === "btnSend") void this.send();
    }

    private addGoods(): void {
        const text = this._ui.txtGood.text.trim();
        if (!text) return;
        const isWhole = text.split("|").every(entry => this.merge(entry));
        this.showGoods();
        if (isWhole) {
            emptyFields(this._ui.txtGood);
            SoundManager.audio.play("AUDIO_CONFIRM");
        } else Notice.wordText(this.missing, WORD.bad, WORD.size);
    }

    /** False when there is no such good, or no such amount of it. */
    private merge(entry: string): boolean {
        const [id, amount] = entry.split("&").map(Number);
        if (!GoodProxy.instance.getInfo(id) || !Number.isSafeInteger(amount) || amount <= 0) return false;
        RewardUtils.concatReward(id, amount, this.goods);
        return true;
    }

    private remove(good: RewardVO): void {
        this.goods.splice(this.goods.indexOf(good), 1);
        this.showGoods();
        SoundManager.audio.play("AUDIO_CANCEL");
    }

    private async send(): Promise<void> {
        const texts = readFields(...this._ui.fields);
        if (!texts || !this.goods.length) return;
        const append = this.goods.map(({ id, amount }) => `${id}&${amount}`).join("|");
        if (!(await this.post(texts, append))) return;
        this.reset();
        Notice.wordText(this.sent, WORD.good, WORD.size);
        SoundManager.audio.play("AUDIO_STAR");
    }
}
