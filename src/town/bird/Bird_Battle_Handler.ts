/*
 * Stages a fight between two birds on the pop layer. `start` builds both fighters and registers
 * the handler for rendering, and after a one-second opening each bird is given the other as its
 * opponent. From then on health events redraw the bars and shove the view sideways, until the
 * first death ends the fight. The callback then runs at once, and the function it returns runs
 * after the delay. `start` does not take down an earlier fight, so `remove` has to come between
 * two of them.
 */
import { ConstRole } from "../../battle/ConstRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { GameCore } from "../../core/GameCore";
import type { IRender } from "../../core/IRender";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { later } from "../../engine/Tween";
import type { BirdBattleVO } from "../../model/bird/BirdBattleVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BaseBird } from "./BaseBird";
import { BirdBattleUI } from "./BirdBattleUI";

/** Counts the result, with the winner's hit points left, and returns what shows it. */
type Result = (won: boolean, hp: number) => () => unknown;

/** Runs a bird fight over the current screen. The result counts when the last blow falls, and is shown a second later. */
export class Bird_Battle_Handler implements IRender {
    /** The fighters, until the owner calls `remove`. */
    birdMine: BaseBird | null = null;
    birdEnemy: BaseBird | null = null;
    private readonly view = new BirdBattleUI();
    private readonly delay = new FixTimer();
    /**
     * Set only while the opening runs, so it also marks that this handler still holds the touch
     * lock.
     */
    private opening: { stop(): void } | null = null;
    /**
     * Lets one result count per fight, even if both birds report a death.
     */
    private ended = false;

    constructor(
        private callback: Result | null,
        private owner: unknown = null,
    ) {}

    /** Sets the background of this and all later fights. */
    changeBG(texture: string): void {
        this.view.imgBG.source = texture;
    }

    start(own: BirdBattleVO, enemy: BirdBattleVO): void {
        this.ended = false;
        this.view.initilize();
        Layers.popLayer.addChild(this.view);
        const mine = new BaseBird(ConstRole.CAMP_FRIEND, own);
        const other = new BaseBird(ConstRole.CAMP_ENEMY, enemy);
        this.view.hpFriend.show(own);
        this.view.hpEnemy.show(enemy);
        mine.on(RoleEvent.UPDATE_HP, this.onMineHurt, this);
        other.on(RoleEvent.UPDATE_HP, this.onEnemyHurt, this);
        this.view.groupBird.addChild(other.view, mine.view);
        [this.birdMine, this.birdEnemy] = [mine, other];
        // Given back in `open`, which passes the same handler as the holder.
        Layers.setLock(true, this);
        GameCore.render.add(this, false);
        this.opening = later(1000, () => {
            this.open();
            mine.initilize(other);
            other.initilize(mine);
        });
        EffectManager.addPopImage("IMG_BIRD_PK_START_png", Layers.hw, Layers.hh, Layers.popLayer);
        SoundManager.audio.play("AUDIO_READY_BATTLE");
        SoundManager.music.play("BGM_BATTLE_BIRD");
    }

    /**
     * The birds are null before the first start and after `remove`, hence the optional calls. The
     * delay advances only here, so the result can be shown only while the handler is being
     * rendered.
     */
    update(): void {
        this.birdMine?.update();
        this.birdEnemy?.update();
        this.view.update();
        this.delay.update();
    }

    /**
     * `open` comes first: it stops a pending opening, which would otherwise initialise birds that
     * are already destroyed.
     */
    remove(): void {
        this.open();
        GameCore.render.remove(this);
        this.view.removeFromParent();
        this.birdMine?.destroy();
        this.birdEnemy?.destroy();
        this.birdMine = this.birdEnemy = null;
    }

    destroy(): void {
        this.remove();
        this.view.destroy();
        this.delay.destroy();
        this.callback = this.owner = null;
    }

    /** Releases the touch lock, also when the fight is left during its opening. */
    private open(): void {
        if (!this.opening) return;
        this.opening.stop();
        this.opening = null;
        Layers.setLock(false, this);
    }

    /**
     * `lead` still reads both birds after `end` has run the callback, so the callback itself must
     * leave the fight in place; taking it down belongs in the function it returns.
     */
    private onMineHurt(): void {
        this.view.hpFriend.updateBar();
        if (this.birdMine!.isDead) this.end(false);
        // The own bird is shoved to the negative side, the enemy to the positive. A bird that is
        // hurt while ahead moves less: with shares of 0.8 against 0.5 the lead is 0.3, and the
        // shove is drawn from 10 to 20 instead of 20 to 40.
        this.view.setTweenx(-this.push(this.lead > 0));
    }

    private onEnemyHurt(): void {
        this.view.hpEnemy.updateBar();
        if (this.birdEnemy!.isDead) this.end(true);
        this.view.setTweenx(this.push(this.lead < 0));
    }

    /** The difference of both birds' health, as shares of their maximum. */
    private get lead(): number {
        return this.birdMine!.vo.hpPer - this.birdEnemy!.vo.hpPer;
    }

    private push(gently: boolean): number {
        return gently ? MathUtils.randomIntWithMax(10, 20) : MathUtils.randomIntWithMax(20, 40);
    }

    private end(won: boolean): void {
        if (this.ended) return;
        this.ended = true;
        SoundManager.music.stop();
        SoundManager.audio.stopAll();
        const winner = won ? this.birdMine : this.birdEnemy;
        // Without a callback `show` stays undefined, and the delay then ends without doing
        // anything.
        const show = this.callback?.call(this.owner, won, winner!.vo.curHP.v);
        this.delay.start(1, () => show?.());
    }
}
