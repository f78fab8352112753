/*
 * Picks the class for a skill or an effect by id and creates it. Classes registered under the id
 * win; otherwise units fall back to a general class chosen by label and duration, and talents and
 * battle items to one fixed class each. The classes arrive through dynamic imports, so load has to
 * finish before any of the new methods is called.
 */
import { SkillInforVO } from "../config/hero/SkillInforVO";
import { Family } from "../core/Family";
import type { ASkill } from "./ASkill";
import type { ASkillObj } from "./ASkillObj";
import type { PackSkill } from "./PackSkill";
import type { TalentSkill } from "./TalentSkill";

type SkillClass = new (info: SkillInforVO) => ASkill;

/** Skills without an effect of their own: other skills of the owner check for them. */
const MARKERS = [607, 608, 609];

/** Creates skills and their effects by row id. */
export class SkillFactory {
    private static readonly skills = new Family<SkillClass>(() => import("./skills"));
    private static readonly objects = new Family<new () => ASkillObj>(() => import("./objects"));
    private static kinds: typeof import("./kinds");

    /** Before the first battle. */
    static async load(): Promise<void> {
        // The three imports run in parallel; kinds is set only when all have succeeded, and a
        // failure of one rejects load.
        const [kinds] = await Promise.all([import("./kinds"), SkillFactory.skills.load(), SkillFactory.objects.load()]);
        SkillFactory.kinds = kinds;
    }

    /** A unit's skill. */
    static newSkill(info: SkillInforVO): ASkill {
        return new (SkillFactory.skills.find(info.id) ?? SkillFactory.kindOf(info))(info);
    }

    /** The lord's. */
    static newTalentSkill(info: SkillInforVO): TalentSkill {
        return new (SkillFactory.skills.find(info.id) ?? SkillFactory.kinds.TalentSkill)(info) as TalentSkill;
    }

    /** A battle item's. */
    static newPackSkill(info: SkillInforVO): PackSkill {
        return new (SkillFactory.skills.find(info.id) ?? SkillFactory.kinds.PackActiveSkill)(info) as PackSkill;
    }

    /**
     * Returns null for an id without an effect class, so the caller has to check.
     */
    static newSkillObj(id: number): ASkillObj | null {
        const type = SkillFactory.objects.find(id);
        return type && new type();
    }

    /**
     * The order matters. A troop skill with an effect class becomes OddActiveSkill even if its id
     * is in MARKERS; without one, id 607 becomes SeizeSkill. Grail and pet labels come before the
     * duration, which decides only for the rest: 0 gives ActiveSkill, anything else the plain
     * ASkill.
     */
    private static kindOf({ id, label, during }: SkillInforVO): SkillClass {
        const { kinds } = SkillFactory;
        if (label === SkillInforVO.TROOP && SkillFactory.objects.find(id)) return kinds.OddActiveSkill;
        if (MARKERS.includes(id)) return kinds.SeizeSkill;
        if (label === SkillInforVO.GRAIL) return kinds.GrailActiveSkill;
        if (label === SkillInforVO.PET) return kinds.PetActiveSkill;
        return during === 0 ? kinds.ActiveSkill : kinds.ASkill;
    }
}
