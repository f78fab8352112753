import type { SkillInforVO } from "../../config/hero/SkillInforVO";
import { SkillRange } from "../../config/hero/SkillRange";
import { stepAll } from "../../core/stepAll";
import { once, single } from "../../engine/single";
import type { ASkill } from "../../skill/ASkill";
import type { ASkillObj } from "../../skill/ASkillObj";
import { SkillFactory } from "../../skill/SkillFactory";
import type { BaseRole } from "../role/BaseRole";
import { SkillHeroChoosePanel } from "../screen/SkillHeroChoosePanel";

/** Skills of which a camp can have only one object on the field. */
const SINGLE: readonly number[] = [130];

/** What released skills have put on the field. */
export class SkillManager {
    static get instance(): SkillManager {
        return single(SkillManager);
    }

    private readonly list: ASkillObj[] = [];
    private chooser: SkillHeroChoosePanel | null = null;

    constructor() {
        once(SkillManager);
    }

    initilize(): void {
        this.list.length = 0;
    }

    /** The caller starts the returned object at the point of release. */
    create(camp: number, skill: ASkill): ASkillObj | null {
        const { id } = skill.baseInfo;
        if (SINGLE.includes(id) && this.isExist(camp, id)) return null;
        const made = SkillFactory.newSkillObj(id);
        if (!made) {
            console.log(`技能不存在：${id}`);
            return null;
        }
        made.initilize(camp, skill);
        this.list.push(made);
        return made;
    }

    /** False for a skill that needs a target while the unit has none. */
    checkPut(info: SkillInforVO, role: BaseRole): boolean {
        return info.rangeType !== SkillRange.TARGET || role.targetEnabled;
    }

    update(): void {
        stepAll(this.list);
    }

    isExist(camp: number, id: number): boolean {
        return this.list.some(object => !object.kill && object.camp === camp && object.baseInfo.id === id);
    }

    /** The dialog that asks on which hero an item is used. */
    get heroChoose(): SkillHeroChoosePanel {
        this.chooser ??= new SkillHeroChoosePanel();
        return this.chooser;
    }

    clean(): void {
        for (const object of this.list) object.destroy();
        this.list.length = 0;
        this.chooser?.destroy();
        this.chooser = null;
    }
}
