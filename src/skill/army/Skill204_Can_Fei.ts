/*
 * Runs two effects side by side. A timer, advanced by `update`, paces a debuff on a random living
 * unit of the target camp. Separately, a listener for deaths may create a weak unit for the
 * skill's own camp where an enemy soldier fell. The listener is active from the constructor until
 * `destroy`, whatever the timer does.
 */
import type { PointData } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import { ConstRole } from "../../battle/ConstRole";
import { RoleFactory } from "../../battle/factory/RoleFactory";
import { CampManager } from "../../battle/manager/CampManager";
import type { BaseRole } from "../../battle/role/BaseRole";
import { BattleVO } from "../../battle/vo/BattleVO";
import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import { Buff } from "../../config/ids/Buff";
import { Role, Unit } from "../../config/ids/Role";
import { EventManager, type GameEvent } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SoundManager } from "../../core/sound/SoundManager";
import { FixTimer } from "../../core/timer/FixTimer";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { MathUtils } from "../../core/utils/MathUtils";
import { EffectManager } from "../../ui/effects/EffectManager";
import { ArmySkill } from "../ArmySkill";
import { BuffData } from "../buff/BuffData";

/** No units are raised for a camp that has this many. */
const CROWD = 200;

/**
 * Scratch list shared by all instances. `cripple` empties it before filling it, so nothing may
 * rely on its content between calls.
 */
const living: BaseRole[] = [];

/** Cripples random enemies at intervals, and may raise dead enemy soldiers as skeletons for its own camp. */
export class Skill204_Can_Fei extends ArmySkill {
    private readonly delay = new FixTimer();

    constructor(info: SkillInforVO) {
        super(info);
        EventManager.addListener(EventName.ROLE_DEAD, this.onDead, this);
    }

    override execute(): void {
        this.delay.start(this.getParam(0));
    }

    override update(): void {
        super.update();
        this.delay.update();
        // While the timer is stopped this is tried on each update. Only a debuff that is handed
        // out restarts the timer, so an empty camp or a drawn building leads to a new try on the
        // next update.
        if (!this.delay.running) this.cripple();
    }

    private cripple(): void {
        living.length = 0;
        for (const unit of CampManager.instance.getList(this.targetCamp)) if (!unit.isDead) living.push(unit);
        if (!living.length) return;
        const victim = ArrayUtils.randomOne(living);
        if (victim.vo.unitType === Unit.BUILDING) return;
        victim.buff.add(new BuffData(Buff.LAMED, 3, [this.getParam(1)]));
        this.delay.start(this.getParam(0));
        this.showNameOver(victim);
    }

    /** `isTransfer` keeps a unit from being raised by several owners of this skill. */
    private onDead({ data: dead }: GameEvent<BaseRole>): void {
        // The listener may be called before the skill has an owner, hence the null check first.
        if (!this.owner || this.owner.isDead || dead.camp !== this.targetCamp || dead.vo.unitType !== Unit.SOLDIER) return;
        if (dead.bool.isTransfer || dead.bool.isCall || !MathUtils.checkOdds(this.getParam(2))) return;
        // A camp that is full uses up the successful roll, but the dead unit stays unmarked and
        // another owner may still raise it.
        if (CampManager.instance.getNum(this.camp) >= CROWD) return;
        dead.bool.isTransfer = true;
        this.raise(dead.location);
    }

    private raise({ x, y }: PointData): void {
        const { maxHP, curATK, curROF, curSPD } = this.caster.vo;
        const vo = new BattleVO(Role.BONES);
        // A tenth of the caster's health and a fifth of its attack: 1000 and 200 become 100 and
        // 40. Rate of fire and speed are taken over in full.
        vo.setHP(maxHP.v / 10);
        vo.baseATK.setv(curATK.v / 5);
        vo.baseROF.setv(curROF.v);
        vo.baseSPD.setv(curSPD.v);
        vo.updateAll();
        const raised = RoleFactory.createRole(this.camp, vo, x, y, ConstRole.AI_STAND);
        const { rect, rect_near } = BattleManager.instance;
        raised.move.patrol = this.camp === ConstRole.CAMP_FRIEND ? rect_near : rect;
        // `onDead` skips units with this flag, so a raised unit is not raised again when it dies.
        raised.bool.isCall = true;
        EffectManager.addMovieClip("SEQ_CAME_UP", x, y, this.layer.front);
        SoundManager.audio.play("SKILL_BONE_SHOW");
    }

    override destroy(): void {
        super.destroy();
        // Needs the same function and context as in the constructor. Without it the event manager
        // would go on calling a destroyed skill.
        EventManager.removeListener(EventName.ROLE_DEAD, this.onDead, this);
        this.delay.destroy();
    }
}
