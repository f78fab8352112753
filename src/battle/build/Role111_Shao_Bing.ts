/*
 * Lets a builder walk to a random place, work there for some seconds and give way to a tower. He
 * goes from the entry path to standing, from there to tracking, and on arrival to the attack
 * state, which here means building. The timer started by changeAttack shows the seconds left and
 * ends in onBuildComplete, which creates the tower, adds it to the camps and removes him.
 */
import { Role } from "../../config/ids/Role";
import { Skill } from "../../config/ids/Skill";
import { Lang } from "../../config/Lang";
import { Location } from "../../core/scene/Location";
import { SoundManager } from "../../core/sound/SoundManager";
import { GapTimer } from "../../core/timer/GapTimer";
import { MathUtils } from "../../core/utils/MathUtils";
import { Ink } from "../../engine/inks";
import { EffectManager } from "../../ui/effects/EffectManager";
import { BattleManager } from "../BattleManager";
import { BattleText } from "../BattleText";
import { ConstRole } from "../ConstRole";
import { CampManager } from "../manager/CampManager";
import { BaseRole } from "../role/BaseRole";
import { Role_Shao_Bing_View } from "../role/Role_Shao_Bing_View";
import { BattleVO } from "../vo/BattleVO";
import { Role136_Shao_Ta } from "./Role136_Shao_Ta";

/** Seconds that building the tower takes. */
const WORK = 15;

/** A builder: he walks to his place and turns into a sentry tower. */
export class Role111_Shao_Bing extends BaseRole {
    /**
     * Advanced in the attack state alone, so the countdown stands still while he is in another
     * one.
     */
    private readonly timer = new GapTimer();

    constructor(camp: number, vo: BattleVO) {
        super(camp, vo);
        this.bool.attackable = false;
    }

    protected override createView(): void {
        this._view = new Role_Shao_Bing_View();
    }

    protected override overUpdateStatus(): void {
        super.overUpdateStatus();
        if (this._status === ConstRole.AI_ATTACK) this.timer.update();
    }

    protected override updateOut(): void {
        this.out.update();
        if (this.out.isFinish) this.changeStatus(ConstRole.AI_STAND);
    }

    protected override updateStand(): void {}

    protected override updateTrack(): void {
        this.move.updateToPoint(false);
        if (this.move.isArrived) this.changeStatus(ConstRole.AI_ATTACK);
    }

    /**
     * Empty so that the end of a work clip doesn't take him out of the attack state; the timer
     * decides when the work is over.
     */
    protected override handleAttackEnd(): void {}

    /**
     * Standing is just a step on the way: it picks the destination and moves on to tracking.
     * buildPosX gives a new random value at each read, so it is read once here and kept as the
     * move target.
     */
    protected override changeStand(): void {
        const { rect } = BattleManager.instance;
        this.move.setTargetP(this.buildPosX, rect.y + MathUtils.randomIntWithMax(0, rect.height));
        this.changeStatus(ConstRole.AI_TRACK);
    }

    protected override changeAttack(): void {
        // The skill shortens the work by its first parameter: 5 leaves 15 - 5 = 10 seconds.
        // Without the skill nothing is taken off.
        const saved = this.skill.getByID(Skill.HANDY)?.getParam(0) ?? 0;
        this.timer.start(1, WORK - saved, this.onBuildProcess, this.onBuildComplete, this);
    }

    protected onBuildProcess(): void {
        const colour = this.camp <= ConstRole.CAMP_FRIEND ? Ink.accent : Ink.lack;
        // Rounded up, so 9.2 seconds left are shown as 10 and the number reaches 0 only when no
        // time is left.
        EffectManager.addWordText(
            Lang.load(BattleText.BUILD_SECONDS, null, Math.ceil(this.timer.leftTime)),
            this.x,
            this.y,
            this.layer.front,
            colour,
            14,
        );
    }

    /** The tower is as strong as its builder is now. */
    protected onBuildComplete(): void {
        const vo = new BattleVO(Role.SENTRY_TOWER);
        const own = this._vo;
        // The tower starts from his maximum hit points, however wounded he is, while the other
        // values are taken as they currently stand. They become the tower's base values, so
        // updateAll has to follow once all are set. It also comes before the tower's constructor,
        // which in a duel changes curRange on this same object.
        vo.setHP(own.maxHP.v);
        vo.baseATK.setv(own.curATK.v);
        vo.baseDefPhy.setv(own.curDefPhy.v);
        vo.baseDefMag.setv(own.curDefMag.v);
        vo.baseMISS.setv(own.curMISS.v);
        vo.baseBeiPhy.setv(own.curBeiPhy.v);
        vo.baseBeiMag.setv(own.curBeiMag.v);
        vo.baseCritPhy.setv(own.curCritPhy.v);
        vo.baseCritMag.setv(own.curCritMag.v);
        vo.baseRePhy.setv(own.curRePhy.v);
        vo.baseReMag.setv(own.curReMag.v);
        vo.baseROF.setv(own.curROF.v);
        vo.updateAll();
        const tower = new Role136_Shao_Ta(this.camp, vo);
        tower.location = this.location;
        tower.changeStatus(ConstRole.AI_STAND);
        CampManager.instance.add(tower);
        EffectManager.addMovieClip("SEQ_SMOKE", this.x, this.y, this.layer.front);
        if (this.camp === ConstRole.CAMP_FRIEND) SoundManager.audio.play("AUDIO_PUT_FINISH");
        // The tower already stands in his place, so he is marked for removal at once instead of
        // after a death clip.
        this.confirmDead();
        this.kill = true;
    }

    /** Near the middle of the field, on its own side in a duel. */
    get buildPosX(): number {
        const ours = this.camp === ConstRole.CAMP_FRIEND;
        // The bounds are tenths of the field's width. With the first rectangle, 370 wide of the
        // left edge and 1365 across, 5 to 6 gives the player's side 1052.5 to 1189, and 7 to 10
        // gives the enemy 1325.5 to 1735.
        const [least, most] = BattleManager.location === Location.DUEL ? (ours ? [3, 3.5] : [6.5, 7]) : ours ? [5, 6] : [7, 10];
        const { rect } = BattleManager.instance;
        return rect.x + (rect.width * MathUtils.randomNum(least, most)) / 10;
    }

    override destroy(): void {
        super.destroy();
        this.timer.destroy();
    }
}
