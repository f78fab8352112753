import { Counter } from "../../config/ids/Counter";
import { Good } from "../../config/ids/Good";
import { HonorGoal, TaskGoal } from "../../config/ids/Progress";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SceneManager } from "../../core/scene/SceneManager";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { BirdProxy } from "../../model/bird/BirdProxy";
import { BirdUtils } from "../../model/bird/BirdUtils";
import type { BirdVO } from "../../model/bird/BirdVO";
import { GoodProxy } from "../../model/good/GoodProxy";
import { MarkProxy } from "../../model/mark/MarkProxy";
import { HonorProxy } from "../../model/task/HonorProxy";
import { TaskProxy } from "../../model/task/TaskProxy";
import { StoreProxy } from "../../net/store/StoreProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BirdCatchUI } from "./BirdCatchUI";
import { BirdGetPanel } from "./BirdGetPanel";
import { BirdText } from "./BirdText";

const SURE = 5;

/** A night among the trees: a little bait and luck, or much bait. */
export class BirdCatchPanel extends BasePanel<BirdCatchUI> {
    protected override readonly view = BirdCatchUI;
    private readonly caught = new BirdGetPanel();
    /** The bag shows a bird too few. */
    private isNew = false;

    constructor(private readonly bag: { refresh(): void }) {
        super(false);
    }

    override show(): void {
        super.show();
        this._ui.refresh(this.odds);
        this.isNew = false;
        SoundManager.music.play("BGM_NIGHT");
    }

    override onPanel({ nameType }: PanelEvent<BirdCatchUI>): void {
        if (nameType === "btnClose") this.close();
        else if (nameType === "btnTree0") void this.tryLuck();
        else void this.catchSurely();
    }

    /** In percent, with one bait: every failure raises it. */
    private get odds(): number {
        return Math.min(100, 5 + 5 * MarkProxy.instance.getValue(Counter.FAILED_CATCHES));
    }

    /** Takes the bait when there is room for a bird. */
    private lay(baits: number): boolean {
        const { list, maxNum } = BirdProxy.instance;
        if (list.length >= maxNum) {
            EffectManager.addPopLang(BirdText.HOUSE_FULL);
            return false;
        }
        if (GoodProxy.instance.getNum(Good.BAIT) < baits) {
            EffectManager.addLackText(Good.BAIT);
            return false;
        }
        HonorProxy.instance.addProcess(HonorGoal.BIRD_CATCH);
        TaskProxy.instance.setFinish(TaskGoal.BIRD_CATCH);
        SoundManager.audio.play("AUDIO_GRASS");
        GoodProxy.instance.useItem(Good.BAIT, baits, false);
        return true;
    }

    private async tryLuck(): Promise<void> {
        const { odds } = this;
        if (!this.lay(1)) return;
        const failures = MarkProxy.instance.row(Counter.FAILED_CATCHES);
        const bird = MathUtils.checkOdds(odds) ? this.addBird() : null;
        if (bird) failures.cur.setv(0);
        else failures.add();
        await StoreProxy.instance.saveAwait();
        if (bird) this.caught.initilize(bird);
        else {
            EffectManager.addScreenColor(Ink.lack);
            EffectManager.addPopLang(BirdText.ESCAPED, "AUDIO_LOST");
        }
        this._ui.refresh(this.odds);
    }

    private async catchSurely(): Promise<void> {
        if (!this.lay(SURE)) return;
        const bird = this.addBird();
        await StoreProxy.instance.saveAwait();
        this.caught.initilize(bird);
        this._ui.refresh(this.odds);
    }

    private addBird(): BirdVO {
        const bird = BirdUtils.create();
        BirdProxy.instance.list.push(bird);
        this.isNew = true;
        return bird;
    }

    override close(): void {
        super.close();
        if (this.isNew) this.bag.refresh();
        SceneManager.instance.cur?.playBGM();
    }

    override destroy(): void {
        this.caught.destroy();
        super.destroy();
    }
}
