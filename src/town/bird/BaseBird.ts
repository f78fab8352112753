/*
 * Drives one bird through a repeating cycle of resting and attacking. Standing starts the rest
 * timer, the timer starts the attack clip, the clip's marked frame lands the blow on the target,
 * and its end returns the bird to standing. The two birds are linked by initilize and touch each
 * other only through setHurt and isDead. The owner must call update regularly, as both the clip
 * and the rest timer depend on it.
 */
import { type Container, EventEmitter } from "pixi.js";
import { ConstRole, type RoleStatus } from "../../battle/ConstRole";
import { RoleEvent } from "../../battle/role/RoleEvent";
import { Lang } from "../../config/Lang";
import { Layers } from "../../core/Layers";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ease } from "../../engine/Ease";
import { Ink } from "../../engine/inks";
import { Time } from "../../engine/Time";
import { Tween } from "../../engine/Tween";
import type { BirdBattleVO } from "../../model/bird/BirdBattleVO";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ShakeEffect } from "../../ui/effects/ShakeEffect";
import { BaseBirdView } from "./BaseBirdView";

/** Frame of the attack clip at which the hit lands. */
const BLOW = 7;
/**
 * The y of both birds in their parent.
 */
const GROUND = 95;
/** For each camp the x at which a bird enters, where it stops, and the range within which it moves. */
const PLACES = [
    { from: -100, stand: 50, least: 25, most: 75 },
    { from: 300, stand: 150, least: 125, most: 175 },
];
/**
 * Like PLACES and LOSSES this is indexed by camp, so camp has to be 0 or 1.
 */
const WORDS = [Ink.good, Ink.lack];
/**
 * Distance by which a speech text is moved sideways from the bird.
 */
const ASIDE = 90;
/** Milliseconds for which a speech text stays. */
const READ = 1500;
const LOSSES = [Ink.accent, Ink.bad];

/** One side of a bird fight, which attacks automatically. Emits `RoleEvent.UPDATE_HP` when it is hit. */
export class BaseBird extends EventEmitter<"UPDATE_HP"> {
    readonly view: BaseBirdView;
    isDead = false;
    private target: BaseBird | null = null;
    private status: RoleStatus | null = null;
    /** Time from which on it may show the next text. */
    private quiet = 0;
    private readonly rest = new FixTimer();

    constructor(
        readonly camp: number,
        readonly vo: BirdBattleVO,
    ) {
        super();
        this.view = new BaseBirdView(vo);
        this.view.position.set(PLACES[camp].from, GROUND);
        // A negative scale mirrors the view, so the two sides face each other with the same clips.
        this.view.scale.x = camp === ConstRole.CAMP_FRIEND ? 1 : -1;
        this.view.body.on("mark", this.strike, this);
        this.view.body.on("complete", this.endAttack, this);
    }

    /** The fight begins. */
    initilize(target: BaseBird): void {
        this.target = target;
        // The bird slides in from its starting x while its first rest already begins.
        Tween.get<Container>(this.view).to({ x: PLACES[this.camp].stand }, 300, Ease.backOut);
        this.changeStatus(ConstRole.AI_STAND);
    }

    update(): void {
        this.view.update();
        // The rest timer advances only while standing, so an attack clip of whatever length does
        // not eat into the next pause.
        if (this.status === ConstRole.AI_STAND) this.rest.update();
    }

    /**
     * Takes a blow from the opponent. The attacker has already decided on the critical hit and
     * multiplied the attack; whether the blow misses is rolled here, with this bird's own miss
     * value.
     */
    setHurt(attack: number, critical: boolean, critID: string): void {
        if (this.isDead) return;
        const { x, y } = this.view.spot;
        // A miss ends the blow completely: no loss, no hurt effect and no UPDATE_HP.
        if (MathUtils.checkOdds(this.vo.miss.v)) {
            EffectManager.addPopImage("IMG_WORD_MISS_png", x, y - 80, Layers.topLayer);
            return;
        }
        const change = this.vo.countHurt(attack);
        // Death is settled before the event goes out, so a listener to UPDATE_HP already finds
        // isDead set.
        if (this.vo.curHP.v <= 0) this.die();
        this.emit(RoleEvent.UPDATE_HP);
        this.view.showHurt(critical ? critID : null);
        EffectManager.addWordText(String(change), x, y - 50, Layers.topLayer, LOSSES[this.camp], critical ? 45 : 20);
    }

    destroy(): void {
        this.removeAllListeners();
        this.rest.destroy();
        // Removing a listener needs the same function and context that were given to on.
        this.view.body.off("mark", this.strike, this);
        this.view.body.off("complete", this.endAttack, this);
        this.view.destroy();
        this.target = null;
    }

    private changeStatus(status: RoleStatus): void {
        // Death is final. Without this guard a late callback could bring a dead bird back to
        // standing or attacking.
        if (this.status === ConstRole.AI_DEAD) return;
        this.status = status;
        // Standing starts the pause and then shows the standing clip. The dead state has no clip
        // of its own and also uses the standing one, while die fades the view out.
        if (status === ConstRole.AI_STAND) this.takeRest();
        if (status === ConstRole.AI_ATTACK) this.view.attack(BLOW);
        else this.view.stand();
    }

    private takeRest(): void {
        // The pause is half of rof.v, so a value of 2 waits 1 and a larger value attacks less
        // often. Once the target is dead no timer starts, and the winner stays standing.
        if (!this.target?.isDead) this.rest.start(0.5 * this.vo.rof.v, this.attack, this);
        if (MathUtils.checkOdds(25)) SoundManager.audio.play("AUDIO_BIRD");
    }

    private attack(): void {
        // Asked again because the target may have died during the pause.
        if (!this.target?.isDead) this.changeStatus(ConstRole.AI_ATTACK);
    }

    /**
     * Runs at the marked frame of the attack clip, not at its start, so the damage coincides with
     * the visible blow.
     */
    private strike(): void {
        const { attack, crit, bei, baseInfo } = this.vo;
        const critical = MathUtils.checkOdds(crit.v);
        const { x, y } = this.view.spot;
        if (critical) {
            EffectManager.addPopImage("IMG_WORD_CRIT_PHY_png", x, y - 0.5 * this.view.body.height, Layers.topLayer);
            ShakeEffect.create(true, 4, 1, 4);
        }
        if (MathUtils.checkOdds(25)) this.boast(x, y);
        // A critical blow multiplies the attack: 20 with a bei of 1.5 gives 30. The attacker's
        // critID goes along, so the target can show the matching effect.
        this.target?.setHurt(critical ? attack.v * bei.v : attack.v, critical, baseInfo.critID);
        SoundManager.audio.play(critical ? "AUDIO_BIRD_CRIT" : "AUDIO_BIRD_HURT");
    }

    /** Shows a random text over the bird's own side, never two at once. */
    private boast(x: number, y: number): void {
        if (Time.now() < this.quiet) return;
        // A text shown at 10000 blocks further ones until 11500.
        this.quiet = Time.now() + READ;
        const { randomNum, randomIntWithMax } = MathUtils;
        // Each bird's text is shifted outwards, away from the opponent, so that the two sides do
        // not write over each other.
        const side = this.camp === ConstRole.CAMP_FRIEND ? x - ASIDE : x + ASIDE;
        const words = ArrayUtils.randomOne(Lang.BIRD_TRICK);
        const size = randomIntWithMax(20, 30);
        const turn = Math.round(randomNum(-20, 20));
        EffectManager.addWordText(words, side, y - randomNum(120, 160), Layers.topLayer, WORDS[this.camp], size, 2, true, turn);
    }

    private endAttack(): void {
        // The end of a clip counts only during an attack; a bird that died meanwhile stays dead.
        if (this.status !== ConstRole.AI_ATTACK) return;
        this.changeStatus(ConstRole.AI_STAND);
        const { least, most } = PLACES[this.camp];
        // Half of the attacks end with a jump to a new place. The ranges 25 to 75 and 125 to 175
        // do not overlap, so the birds never swap sides.
        if (MathUtils.checkOdds(50)) this.view.x = MathUtils.randomIntWithMax(least, most);
    }

    private die(): void {
        // The flag is what the opponent checks before resting or attacking, so setting it ends the
        // opponent's cycle as well.
        this.isDead = true;
        this.changeStatus(ConstRole.AI_DEAD);
        Tween.get<Container>(this.view).to({ alpha: 0 }, 500);
    }
}
