/*
 * Counts down one soldier after another for the barrack that trains and shows how far he is. The
 * handler opens it with a hero and the seconds already served, then calls update, which moves the
 * timer only while there is enough wood and ore. A full round calls onTrain; stopTrain calls
 * onStop and closes the panel. Both callbacks run on the owner given to the constructor.
 */
import { GatherManager } from "../../battle/gather/GatherManager";
import { Layers } from "../../core/Layers";
import type { PanelEvent } from "../../core/PanelEvent";
import { BasePanel } from "../../core/panel/BasePanel";
import { SoundManager } from "../../core/sound/SoundManager";
import { LoopTimer } from "../../core/timer/LoopTimer";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { BattleTrainUI } from "./BattleTrainUI";

/** The progress of the soldier in training, which stops while wood or ore is short. */
export class BattleTrainPanel extends BasePanel<BattleTrainUI> {
    protected override readonly view = BattleTrainUI;
    readonly timer = new LoopTimer();
    private hero: HeroGameVO | null = null;

    constructor(
        private readonly onTrain: () => void,
        private readonly onStop: () => void,
        private readonly owner: unknown,
    ) {
        super(false);
        this.sound_show = "AUDIO_START_TRAIN";
    }

    initilize(hero: HeroGameVO, seconds: number): void {
        this.hero = hero;
        this.show();
        this._ui.initilize(hero);
        this.timer.start(hero.armyVO.trainTime, this.onTrain, this.owner);
        // Comes after start, so that the saved seconds are the value the timer goes on from.
        this.timer.cur.setv(seconds);
    }

    protected override place(): void {
        this.add(this._ui, Layers.frameLayer, -14, 45);
    }

    update(): void {
        if (!this.isOpen) return;
        const { needWood, needMine } = this.hero!.armyVO.armyInfo;
        const { wood, mine } = GatherManager.instance;
        const hasWood = wood.v >= needWood;
        const hasMine = mine.v >= needMine;
        // Both materials are needed. With a cost of 20 wood and 10 ore, a stock of 25 and 5 holds
        // the timer where it is, and nothing already served is lost.
        if (hasWood && hasMine) this.timer.update();
        // Checked again because the timer may have run onTrain, which can close the panel.
        if (this.isOpen) this._ui.showState(hasWood, hasMine, this.timer.curPer);
    }

    override onPanel({ nameType }: PanelEvent<BattleTrainUI>): void {
        if (nameType !== "btnStop") return;
        this.stopTrain();
        SoundManager.audio.play("AUDIO_CANCEL");
    }

    stopTrain(): void {
        this.timer.stop();
        // The seconds are not handed back here; the handler has copied them after its own updates.
        this.onStop.call(this.owner);
        this.close();
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
        this.hero = null;
    }
}
