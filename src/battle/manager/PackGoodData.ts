/*
 * Binds an item to the skill that it releases, built for the player's camp and without an owning
 * unit.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { GoodVO } from "../../model/good/GoodVO";
import type { PackSkill } from "../../skill/PackSkill";
import { SkillFactory } from "../../skill/SkillFactory";
import { ConstRole } from "../ConstRole";

/** A battle item that the player has at hand. */
export class PackGoodData {
    readonly skill: PackSkill;

    constructor(readonly vo: GoodVO) {
        const id = vo.baseInfo.skillID;
        const info = ConfigGame.instance.getSkillInfo(id);
        // A wrong skill id in the configuration stops here with both ids named, before the factory
        // is given an empty record.
        if (!info) throw new Error(`good ${vo.baseInfo.id}: no skill ${id}`);
        this.skill = SkillFactory.newPackSkill(info);
        this.skill.initilize(1, ConstRole.CAMP_FRIEND, null);
        this.skill.initGood(vo);
    }
}
