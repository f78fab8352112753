/*
 * Runs the player's barracks during a battle. A tap on a barrack arrives in selectObj, which opens
 * the choice of heroes, starts training or stops it. Chosen heroes come back through
 * chooseCallback, which fills empty barracks. While _cur is set, update drives the training panel,
 * whose timer calls createArmy when a soldier is done, and then copies the timer's seconds back to
 * the barrack. Stopping by a tap, by the panel's button or through the hero's death ends in
 * removeSeq, which clears the shared state.
 */
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { AutoGather_Mission_Manager } from "../../battle/gather/AutoGather_Mission_Manager";
import { GatherManager } from "../../battle/gather/GatherManager";
import { HeroManager } from "../../battle/manager/HeroManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import type { BattleHeroStatus } from "../../battle/role/BattleHeroStatus";
import { BattleChoosePanel } from "../../battle/screen/BattleChoosePanel";
import { Setting } from "../../config/ids/Setting";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { AssetDict } from "../../core/load/AssetDict";
import { SoundManager } from "../../core/sound/SoundManager";
import { MathUtils } from "../../core/utils/MathUtils";
import { Image } from "../../engine/Image";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { OptionProxy } from "../../model/option/OptionProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { MissionText } from "../MissionText";
import { MissionUtils } from "../MissionUtils";
import { BarrackObj } from "./BarrackObj";
import { BattleTrainPanel } from "./BattleTrainPanel";
import type { PlacedHero } from "./PlacedHero";

/** The five barracks: each takes a hero, and one at a time trains soldiers. */
export class BarrackHandler {
    /** Heroes may use their skills by themselves where the player wishes it. */
    openAuto = true;
    /** A tap on the barrack that trains ends its training. */
    openStop = true;
    /**
     * The last two numbers are the foot of the picture, which is placed at the first two.
     * Unscaled, the top left corner lies at 150 - 193 = -43 and 146 - 48 = 98.
     */
    private readonly fence_top = fence("TOP", 150, 146, 193, 48);
    private readonly fence_btm = fence("BTM", 171, 435, 220, 228);
    readonly list: readonly BarrackObj[];
    /** Effect over the barrack that is training. */
    private readonly _seq = new MovieClipSeq();
    /**
     * The methods are passed unbound, so the panel needs `this` as their owner to call them on.
     */
    private readonly _train = new BattleTrainPanel(this.createArmy, this.removeSeq, this);
    private readonly _choose = new BattleChoosePanel(this.chooseCallback, this);
    /**
     * Set by startTrain and cleared by removeSeq. It stays set while training waits for wood or
     * ore.
     */
    private _cur: BarrackObj | null = null;

    constructor() {
        this.list = MissionUtils.BARRACK_POS.map(({ x, y }, index) => new BarrackObj(index, x, y, this));
        this._seq.setSquences(AssetDict.getAni("SEQ_TRAIN_TIP"));
        this._seq.visible = false;
        BattleManager.instance.layer.front.addChild(this._seq);
        EventManager.addListener(EventName.BARRACK_HERO_DEAD, this.onHeroDead, this);
    }

    update(): void {
        // The effect has no clock of its own here; it moves only with this call, and is skipped
        // while hidden.
        if (this._seq.visible) this._seq.update();
        if (!this._cur) return;
        this._train.update();
        // `createArmy` may have ended the battle, and so the training.
        if (this._cur) this._cur.buildTime = this._train.timer.cur.v;
    }

    /**
     * The order of the cases matters: an empty barrack has no hero to train for, and a fallen hero
     * must be caught before startTrain. What is left is a living hero, whose barrack either takes
     * over the training or, if it already has it, gives it up.
     */
    selectObj(barrack: BarrackObj): void {
        if (BattleManager.isEnd) return;
        if (barrack.isEmpty) this._choose.initilize(HeroManager.instance.list, this.getFreeList().length, MissionText.CHOOSE_FOR_BARRACK);
        else if (barrack.isDead) EffectManager.addPopLang(MissionText.BARRACK_FALLEN);
        else if (barrack !== this._cur) this.startTrain(barrack);
        else if (this.openStop) {
            this.stop();
            SoundManager.audio.play("AUDIO_CANCEL");
        }
    }

    /**
     * Also used to switch directly from one barrack to another. The old one keeps the seconds that
     * the last update stored: left at 3 seconds, it starts again from 3 when it is next tapped.
     */
    private startTrain(barrack: BarrackObj): void {
        const { main } = barrack;
        const hero = barrack.heroVO!;
        this._cur = barrack;
        // The pivot is taken off to reach the top of the picture: a barrack at y 300 with a pivot
        // of 60 puts the effect at 240.
        this._seq.position.set(main.x, main.y - main.pivot.y);
        this._seq.visible = true;
        this._train.initilize(hero, barrack.buildTime);
        AutoGather_Mission_Manager.instance.curArmy = hero.armyVO.armyInfo;
        // Sent last, so that listeners find the panel started and `training` already set.
        EventManager.dispatchEvent(EventName.BARRACK_TRAIN_START);
    }

    /** Puts the chosen heroes into the first empty barracks. */
    chooseCallback(chosen: readonly BattleHeroStatus[]): void {
        // The battle may have ended while the player was still choosing.
        if (!chosen.length || BattleManager.isEnd) return;
        // Free barracks are taken in list order. With 0 and 2 occupied, two chosen heroes go to 1
        // and 3. Should more be chosen than there is room for, the surplus is left out, as the
        // loop runs over the barracks and not over the heroes.
        const free = this.getFreeList().slice(0, chosen.length);
        const placed = free.map((barrack, i): PlacedHero => {
            const { x, y } = MissionUtils.HERO_POS[barrack.index];
            const hero = RoleFactory.createHero(ConstRole.CAMP_FRIEND, chosen[i].vo, x, y);
            hero.skill.open_auto = this.openAuto && OptionProxy.instance.isOpen(Setting.AUTO_SKILLS);
            barrack.add(chosen[i], hero);
            return { hero, index: barrack.index };
        });
        // One event carries all the heroes placed together, after each has been added to his
        // barrack.
        EventManager.dispatchEvent(EventName.BARRACK_HERO_ADD, placed);
        SoundManager.audio.play("AUDIO_PUT_FINISH");
    }

    /** The soldier in training is ready. */
    createArmy(): void {
        // Set for as long as the timer runs, since startTrain assigns it before it starts the
        // panel. The local copy stays valid even if a listener below stops the training.
        const barrack = this._cur!;
        const army = barrack.heroVO!.armyVO;
        // The cost is paid on completion, not at the start. The panel moves its timer only while
        // the stock covers both amounts, so stopping early costs nothing.
        GatherManager.instance.wood.reduce(army.armyInfo.needWood);
        GatherManager.instance.mine.reduce(army.armyInfo.needMine);
        const soldier = RoleFactory.createArmy(ConstRole.CAMP_FRIEND, army);
        const { rect_far, rect_near, rect_back } = BattleManager.instance;
        // Soldiers who fight from afar patrol a different area from those who fight at close
        // range.
        soldier.move.patrol = soldier.vo.skinInfo.isFar ? rect_far : rect_near;
        soldier.move.backP.set(MathUtils.randRectX(rect_back), MathUtils.randRectY(rect_back));
        // The way out depends on the barrack he was trained in.
        soldier.out.start(MissionUtils.createFriendPaths(barrack.index));
        barrack.bounce();
        EventManager.dispatchEvent(EventName.BARRACK_TRAIN, soldier);
        SoundManager.audio.play(army.baseInfo.isHorse ? "AUDIO_TRAIN_HORSEMAN" : "AUDIO_TRAIN_FOOTMAN");
    }

    /**
     * The death of a hero whose barrack is not training leaves the current training alone.
     */
    private onHeroDead({ data: barrack }: GameEvent<BarrackObj>): void {
        if (barrack === this._cur) this.stop();
    }

    /** Called when the training stops. */
    removeSeq(): void {
        // Runs twice when stop closes an open panel, once through the panel's callback and once
        // directly. That does no harm, as it only sets fixed values.
        this._seq.visible = false;
        this._cur = null;
        AutoGather_Mission_Manager.instance.curArmy = null;
    }

    stop(): void {
        if (this._train.isOpen) this._train.stopTrain();
        this.removeSeq();
    }

    /**
     * A new array in list order. A barrack whose hero has died does not count as empty, so it is
     * never offered again.
     */
    getFreeList(): BarrackObj[] {
        return this.list.filter(barrack => barrack.isEmpty);
    }

    /** No hero has been sent yet. */
    get isAllFree(): boolean {
        // Turns false with the first hero and stays so, because a barrack keeps its hero's data
        // after his death.
        return this.list.every(barrack => barrack.isEmpty);
    }
    get hasFree(): boolean {
        return this.list.some(barrack => barrack.isEmpty);
    }
    get hasAliveHero(): boolean {
        return this.list.some(barrack => barrack.isAlive);
    }
    /** All heroes sent so far, including the dead. */
    get heroList(): HeroGameVO[] {
        // An empty barrack yields an empty array, which flatMap drops, so the result holds no
        // nulls.
        return this.list.flatMap(barrack => barrack.heroVO ?? []);
    }
    /** The living heroes. */
    get heroRole(): BaseRole[] {
        return this.list.flatMap(barrack => (barrack.isAlive ? barrack.role! : []));
    }
    /** The barrack that trains now. */
    get training(): BarrackObj | null {
        return this._cur;
    }
    get isTraining(): boolean {
        return this._cur !== null;
    }

    destroy(): void {
        // Must use the same function and owner as in the constructor, or the event would still
        // reach a destroyed handler.
        EventManager.removeListener(EventName.BARRACK_HERO_DEAD, this.onHeroDead, this);
        this._seq.destroy();
        this._train.destroy();
        this._choose.destroy();
        this.fence_top.removeFromParent();
        this.fence_btm.removeFromParent();
        for (const barrack of this.list) barrack.destroy();
        this._cur = null;
    }
}

function fence(end: "TOP" | "BTM", x: number, y: number, footX: number, footY: number): Image {
    const image = new Image(`IMG_BARRACK_${end}_png`);
    image.pivot.set(footX, footY);
    image.position.set(x, y);
    return BattleManager.instance.layer.obj.addChild(image);
}
