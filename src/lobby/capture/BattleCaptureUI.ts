/*
 * Displays a captive general with his attributes, his skill, the price of a bribe and the chances
 * of both attempts. BattleCapturePanel fills it once through initilize and receives the taps on
 * its buttons. Its one piece of state, is_open_release, is set from outside and takes effect on
 * the buttons when refreshBtn runs.
 */
import type { MissionInforVO } from "../../config/campaign/MissionInforVO";
import type { HeroInforVO } from "../../config/hero/HeroInforVO";
import type { RoleInforVO } from "../../config/hero/RoleInforVO";
import { SkillRange } from "../../config/hero/SkillRange";
import { Good } from "../../config/ids/Good";
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { LobbyText } from "../LobbyText";

export class BattleCaptureUI extends LayoutEUI {
    /**
     * The parts of the layout are only declared, so that no field initialiser overwrites them
     * after super(); the constructor already needs btnHelp and the three buttons.
     */
    declare readonly btnHelp: Image;
    declare readonly imgBG: Image;
    declare readonly imgKuang: Image;
    declare readonly imgIconHero: Image;
    declare readonly imgIconSkill: Image;
    declare readonly imgDrag: Image;
    declare readonly imgMain: Image;
    declare readonly txtSkill: Label;
    declare readonly txtName: Label;
    declare readonly txtPow: Label;
    declare readonly txtAgi: Label;
    declare readonly txtWit: Label;
    declare readonly txtArmy: Label;
    declare readonly txtPolicy: Label;
    declare readonly txtLoyal: Label;
    declare readonly txtMoney: Label;
    declare readonly txtRate0: Label;
    declare readonly txtRate1: Label;
    declare readonly btnBribe: Button;
    declare readonly btnAdvise: Button;
    declare readonly btnFree: Button;
    /** The attempt has failed, so he can be released. */
    is_open_release = false;

    constructor() {
        super("BATTLE_CAPTURE_UI");
        HelpTip.create(this.btnHelp, Lang.load(LobbyText.CAPTURE_HELP));
        this.initBtnTouch([this.btnBribe, this.btnAdvise, this.btnFree]);
    }

    initilize({ captive }: MissionInforVO): void {
        const { role, price, bribe, advice } = captive!;
        // One id finds both rows: the role supplies the name and pictures, the hero supplies the
        // attributes, the frame and the skill. An id must therefore exist in both tables.
        this.showHero(row("role", role), row("hero", role));
        this.txtMoney.text = String(price);
        this.txtMoney.textColor = GoodProxy.instance.getNum(Good.GOLD) > price ? Ink.price : Ink.accent;
        // The chances are whole percentages, not fractions: 35 is shown as 35%. The panel passes
        // the same numbers to tryCaptive, so the player sees the values that are used.
        this.txtRate0.text = `${bribe}%`;
        this.txtRate1.text = `${advice}%`;
        // Sets the starting state, in which both attempts are open and the release is closed.
        this.refreshBtn();
    }

    private showHero(role: RoleInforVO, hero: HeroInforVO): void {
        this.imgBG.source = hero.iconBG;
        this.imgKuang.source = hero.iconKuang;
        this.imgIconHero.source = role.icon;
        this.imgMain.source = role.iconMain;
        this.txtName.text = role.name;
        this.txtName.textColor = ConstData.COLOR[hero.colorIndex];
        // The attributes shown are the first entries of their arrays.
        this.txtPow.text = String(hero.powArr[0].v);
        this.txtAgi.text = String(hero.agiArr[0].v);
        this.txtWit.text = String(hero.witArr[0].v);
        // Kinds of troops are rows of the role table too, so the name is looked up there by
        // armyID.
        this.txtArmy.text = row("role", hero.armyID).name;
        this.txtPolicy.text = String(hero.policy);
        this.txtLoyal.text = String(hero.loyalty);
        const skill = row("skill", hero.skillID);
        this.imgIconSkill.source = skill.icon;
        // The drag mark appears just for skills whose range type is AIMED.
        this.imgDrag.visible = skill.rangeType === SkillRange.AIMED;
        this.txtSkill.textFlow = `【${skill.name}】<br>${skill.replaceDes(1, null)}`;
    }

    /**
     * Keeps the two sides exclusive: either both attempts are enabled or the release is. Call it
     * after each change of is_open_release, as the flag alone does not touch the buttons.
     */
    refreshBtn(): void {
        this.btnBribe.enabled = this.btnAdvise.enabled = !this.is_open_release;
        this.btnFree.enabled = this.is_open_release;
    }
}
