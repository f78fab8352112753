/*
 * Shows a hero's skill, its level and the price of the next one. HeroSkillPanel calls initilize
 * for a hero, which sets the fixed parts, and refresh after an upgrade, which redraws what depends
 * on the level. The next level is looked up afresh at each access, by this view and by the panel,
 * so it cannot lag behind the skill.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { Skill_Hero_Infor_VO } from "../../config/hero/Skill_Hero_Infor_VO";
import { SkillRange } from "../../config/hero/SkillRange";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { NeedItem } from "../../ui/items/NeedItem";
import { HeroText } from "./HeroText";

/** A hero's skill at its level, and what the next one takes. */
export class HeroSkillUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnUpgrade: Button;
    declare readonly group: Box;
    declare readonly groupMax: Box;
    declare readonly imgIcon: Image;
    declare readonly imgDrag: Image;
    declare readonly txtName: Label;
    declare readonly txtTitle: Label;
    declare readonly txtExtra: Label;
    declare readonly txtDes: Label;
    declare readonly txtNeed: Label;

    private vo!: HeroGameVO;
    private readonly need = new NeedItem();

    constructor() {
        super("HERO_SKILL_UI");
        // A child of the group, so it disappears together with it at the highest level.
        this.group.addChild(this.need);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnUpgrade]);
    }

    /** What the next level takes; null at the highest. */
    get next(): Skill_Hero_Infor_VO | null {
        const { skillVO } = this.vo;
        // A skill at level 3 gives row 4 of the table. The highest level is tested first, so no
        // row beyond it is asked for.
        return skillVO.isMaxLevel ? null : ConfigGame.instance.getInfo(skillVO.level.v + 1, "skill_hero");
    }

    initilize(hero: HeroGameVO): void {
        const { baseInfo } = hero.skillVO;
        // Must be stored before refresh, which reads the skill from it, as does next.
        this.vo = hero;
        this.txtTitle.text = hero.roleInfo.name;
        this.imgIcon.source = baseInfo.icon;
        this.imgDrag.visible = baseInfo.rangeType === SkillRange.AIMED;
        this.txtName.text = baseInfo.name;
        this.refresh();
    }

    refresh(): void {
        const { skillVO } = this.vo;
        const { baseInfo, level } = skillVO;
        const { next } = this;
        // Level 3 of 10 reads as "3/10" after the label, with the extra text on a line of its own.
        this.txtExtra.text = `${Lang.load(HeroText.SKILL_LEVEL)}${level.v}/${baseInfo.maxLevel}\n${baseInfo.extraDes}`;
        this.txtDes.textFlow = skillVO.des;
        this.group.visible = !!next;
        this.groupMax.visible = !next;
        // At the highest level the old needs stay in the hidden group untouched.
        if (next) this.showNeed(next);
    }

    private showNeed({ needLevel, needVO }: Skill_Hero_Infor_VO): void {
        const { isLack } = needVO;
        // Reaching the level exactly is enough: a hero at 20 meets a need of 20.
        const ready = this.vo.level.v >= needLevel;
        this.need.data = needVO;
        // The two conditions are coloured apart, so the player sees which one is missing.
        this.txtNeed.textFlow = [
            Lang.load(HeroText.UPGRADE_NEEDS),
            Lang.load(HeroText.NEEDS_HERO_LEVEL, ready ? Ink.good : Ink.missing, needLevel),
            TxtUtils.setColor(needVO.parseInfor(), isLack ? Ink.missing : Ink.good),
        ].join("\n");
        // Both must be met; a high enough hero with too few goods still finds the button disabled.
        this.btnUpgrade.enabled = ready && !isLack;
    }
}
