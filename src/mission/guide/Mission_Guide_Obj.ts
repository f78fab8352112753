/*
 * Leads through the first battle as a chain of steps, each of which shows a text and an arrow and
 * waits for an event or for the end of a dialogue. The constructor hides parts of the screen,
 * locks dragging and stops the star clock; later steps give these back when they are needed. The
 * waves are held until three soldiers are trained, so scouts provide the enemies before that. A
 * handler stops listening before the next step begins, as several steps use the same events.
 */
import type { Container } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import type { Gathered } from "../../battle/gather/Gathered";
import { GatherManager } from "../../battle/gather/GatherManager";
import { ManaManager } from "../../battle/manager/ManaManager";
import { ScrollManager } from "../../battle/manager/ScrollManager";
import { BattleRoleVO } from "../../battle/vo/BattleRoleVO";
import { Dialog } from "../../config/ids/Dialog";
import { GatherPoint } from "../../config/ids/Material";
import { Lang } from "../../config/Lang";
import type { GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import type { TextID } from "../../core/texts";
import { Ease } from "../../engine/Ease";
import { Image } from "../../engine/Image";
import { Tween } from "../../engine/Tween";
import { EffectManager } from "../../ui/effects/EffectManager";
import { PopText } from "../../ui/effects/PopText";
import { DialogFrame } from "../../ui/frames/DialogFrame";
import type { AMission } from "../AMission";
import { MissionText } from "../MissionText";
import { ALesson_Obj } from "./ALesson_Obj";
import { FieldHint } from "./FieldHint";

const FRIEND_MANA = 200;
const SUPPLY = 500;
/** Spawn points of the scouts, within sight of the gather points. */
const BUSHES = [
    { x: 860, y: 180 },
    { x: 890, y: 330 },
    { x: 900, y: 250 },
];
/**
 * The hand moves 420 to the right and 200 up in three seconds.
 */
const FINGER = { from: { x: 60, y: 80 }, to: { x: 480, y: -120 }, ms: 3000 };

/** The first battle, step by step: a hero, wood, ore, soldiers, the enemy, a skill. */
export class Mission_Guide_Obj extends ALesson_Obj {
    /**
     * Counts the training events; the third ends the training step.
     */
    private _count = 0;
    private readonly _tip = new PopText();
    private readonly _hand = new Image("IMG_GUIDE_HAND_png");
    private _field: FieldHint | null = null;

    constructor(battle: AMission) {
        super(battle);
        // between the training barrack and the top bar
        Layers.stand(this._tip, 490, 50);
        this._tip.scale.set(0.8);
        this._tip.visible = false;
        Layers.popLayer.addChild(this._tip);
        this._hand.pivot.set(22, 22);
        this._hand.eventMode = "none";
        // These come back one by one: the gather points with the first hero, the wave display
        // after the training, and five with the last wave.
        battle.five.setVisible(false);
        battle.gather.visible = false;
        battle.main.UI.groupWave.visible = false;
        ScrollManager.instance.drag?.setEnabled(false);
        this.setClock(false);
    }

    override start(): void {
        DialogFrame.instance.create(Dialog.GUIDE_START, this.guide_barrack, this, 0);
    }

    /** Stops the clock of the star conditions during the tutorial. */
    private setClock(isRunning: boolean): void {
        if (this._battle.star) this._battle.star.isRunning = isRunning;
    }

    private showStep(text: TextID, x: number, y: number, rotation: number, parent: Container = Layers.popLayer): void {
        // Dialogue callbacks lead here too, and without an arrow object there is no step to show.
        // hideArrow has to keep that object, as the steps after setMaskHide still need it.
        if (!this._arrow) return;
        this._tip.text = Lang.load(text);
        this.showArrow(parent, x, y, rotation);
    }

    /** Ends the current step. */
    private setMaskHide(sound = true): void {
        this._tip.visible = false;
        this.hideArrow();
        if (sound) SoundManager.audio.play("AUDIO_PUT_FINISH");
    }

    private guide_barrack(): void {
        this.showStep(MissionText.GUIDE_BARRACK, 321, 220, 180);
        this.listen(EventName.BARRACK_HERO_ADD, this.onHero);
    }

    private onHero(): void {
        this.unlisten(EventName.BARRACK_HERO_ADD, this.onHero);
        this._tip.visible = false;
        this._battle.gather.visible = true;
        this.guide_gather_wood();
        this.sendScouts(1);
    }

    /** Spawns a few weak enemies, as the waves only start after the tutorial. */
    private sendScouts(amount: number): void {
        // The last entry of the wave list serves as the model for each scout; with an empty list
        // none are sent and no alarm is played.
        const scout = this._battle.wave.argList.at(-1);
        if (!scout) return;
        const { rect, layer } = BattleManager.instance;
        // Each call starts again at the first bush: the steps send 1, 2 and 3 scouts, 6 in all.
        for (const { x, y } of BUSHES.slice(0, amount)) {
            RoleFactory.createRole(ConstRole.CAMP_ENEMY, new BattleRoleVO(scout), x, y, ConstRole.AI_STAND).move.patrol = rect;
            EffectManager.addMovieClip("SEQ_CAME_UP", x, y, layer.back);
        }
        SoundManager.audio.play("AUDIO_DANGER");
    }

    private guide_gather_wood(): void {
        this.fill(GatherPoint.LESSON_WOOD);
        this.showStep(MissionText.GUIDE_WOOD, 468, 235, 90);
        // The sum is shared with the ore step, so both set it to zero before they listen.
        this._sum = 0;
        this.listen(EventName.GATHERING, this.onGatherWood);
    }

    private onGatherWood({ data }: GameEvent<Gathered>): void {
        // The goal is a fixed 100 here, whatever a soldier costs; until it is reached the arrow
        // and the listener stay.
        if (!this.collects(data, true, 100)) return;
        this.unlisten(EventName.GATHERING, this.onGatherWood);
        GatherManager.instance.stop();
        this.guide_gather_mine();
    }

    private guide_gather_mine(): void {
        this.fill(GatherPoint.LESSON_ORE);
        this.showStep(MissionText.GUIDE_ORE, 686, 253, 90);
        this.sendScouts(2);
        this._sum = 0;
        this.listen(EventName.GATHERING, this.onGatherMine);
    }

    private onGatherMine({ data }: GameEvent<Gathered>): void {
        if (!this.collects(data, false, 100)) return;
        this.unlisten(EventName.GATHERING, this.onGatherMine);
        this.setMaskHide();
        const { instance: gather } = GatherManager;
        gather.stop();
        // Adds 500 of each to what was gathered, before the training step begins.
        gather.wood.add(SUPPLY);
        gather.mine.add(SUPPLY);
        DialogFrame.instance.create(Dialog.GUIDE_GATHERED, this.guide_army, this);
    }

    private guide_army(): void {
        this.showStep(MissionText.GUIDE_TRAIN, 321, 220, 180);
        // The same check as in showStep: a guide without its arrow must not send more enemies into
        // the battle.
        if (this._arrow) this.sendScouts(BUSHES.length);
        // who taps once for each soldier would stop the training
        this._battle.barrack.openStop = false;
        // Hides only the arrow when training starts; the step itself goes on until enough soldiers
        // are done.
        this.listen(EventName.BARRACK_TRAIN_START, this.hideArrow);
        this.listen(EventName.BARRACK_TRAIN, this.onTrain);
    }

    private onTrain(): void {
        // Counts before it compares: the first and second soldier return here, the third goes on.
        if (++this._count < 3) return;
        this.unlisten(EventName.BARRACK_TRAIN, this.onTrain);
        this.unlisten(EventName.BARRACK_TRAIN_START, this.hideArrow);
        this.setMaskHide();
        // Allows stopping again, which guide_army had switched off, and then ends the training
        // itself, so that it does not run on behind the dialogue.
        this._battle.barrack.openStop = true;
        this._battle.barrack.stop();
        this._battle.main.UI.groupWave.visible = true;
        DialogFrame.instance.create(Dialog.GUIDE_TRAINED, this.guide_wave, this);
    }

    private guide_wave(): void {
        // Not only the arrow depends on this: without the return the waves and the clock would
        // start as well.
        if (!this._arrow) return;
        this.showStep(MissionText.GUIDE_WAVE, 172, 82, -45, this._battle.main.UI.groupWave);
        // Listens before the wave is started, so that an event sent during startCur is not missed.
        this.listen(EventName.WAVE_OUT, this.onGuideFinish);
        this._battle.wave.startCur();
        this.setClock(true);
        ScrollManager.instance.drag?.setEnabled(true);
    }

    private onGuideFinish(): void {
        this.unlisten(EventName.WAVE_OUT, this.onGuideFinish);
        this.setMaskHide(false);
        this._field = new FieldHint();
        // The same event now serves another purpose: from here on each wave is checked for being
        // the last.
        this.listen(EventName.WAVE_OUT, this.onFinalWave);
    }

    /** With the last wave: fills the mana and shows with a hand how to use a skill. */
    private onFinalWave(): void {
        // Earlier waves return here and keep the listener, so the skill lesson waits for the last
        // one.
        if (!this._battle.wave.isFinish) return;
        this.unlisten(EventName.WAVE_OUT, this.onFinalWave);
        ManaManager.instance.change(ConstRole.CAMP_FRIEND, FRIEND_MANA);
        const { five } = this._battle;
        five.setVisible(true);
        // As a child of this UI the hand uses its coordinates, so the FINGER points are relative
        // to it and not to the screen.
        five.UI?.addChild(this._hand);
        this._hand.position.copyFrom(FINGER.from);
        // The step of 0 ms puts the hand back at the start, so the loop shows the drag in one
        // direction only.
        Tween.get(this._hand, { loop: true }).to(FINGER.to, FINGER.ms, Ease.quadInOut).to(FINGER.from, 0);
        this.listen(EventName.RELEASE_HERO_SKILL, this.onHeroSkill);
    }

    private onHeroSkill(): void {
        this.unlisten(EventName.RELEASE_HERO_SKILL, this.onHeroSkill);
        this.hideHand();
    }

    private hideHand(): void {
        // The tween loops without end and has to be removed by hand. destroy calls this as well,
        // even if the hand was never shown.
        Tween.removeTweens(this._hand);
        this._hand.removeFromParent();
    }

    override destroy(): void {
        super.destroy();
        // The hint exists only after the first wave has come, and may have ended by itself
        // already.
        this._field?.destroy();
        this.hideHand();
        this._tip.destroy();
    }
}
