/*
 * Shows the head of the grail window: icon, wearer, name, attributes and skill, above which the
 * tabs select a page. initilize() stores the grail and draws it, and refresh() can be called again
 * whenever the grail has changed. The view does not switch pages itself; it sends the tab index to
 * its panel as a "changeTab" event. The pages read `vo` from here, so it is the window's single
 * record of which grail is open.
 */
import { ConstData } from "../../core/ConstData";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import type { GrailVO } from "../../model/grail/GrailVO";
import { FlowEffect } from "../../ui/effects/FlowEffect";
import { withLevel } from "../../ui/tips/withLevel";

export class GrailDetailUI extends LayoutEUI {
    /**
     * `declare` emits no field, so what super() assigns from the layout is not overwritten. The
     * constructor relies on that when it uses the icon and the tabs.
     */
    declare readonly imgIcon: Image;
    declare readonly txtOwner: Label;
    declare readonly txtName: Label;
    declare readonly txtAtt: Label;
    declare readonly txtSkillName: Label;
    declare readonly txtSkill: Label;
    /** Holds the open page. */
    declare readonly groupFunc: Box;
    declare readonly btnClose: Image;
    declare readonly btnOff: Button;
    declare readonly btnChange: Button;
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnTab2: Image;
    /**
     * Unset until initilize(), so refresh() must not run earlier. The panel also replaces it when
     * the wearer changes grails.
     */
    vo!: GrailVO;
    private readonly tab: TabImgCompt;

    constructor() {
        super("GRAIL_DETAIL_UI");
        new FlowEffect(this.imgIcon, 5, 8, true);
        // The arrow function reads the tab index when a tab changes, by which time `this.tab` has
        // to be assigned.
        this.tab = new TabImgCompt([this.btnTab0, this.btnTab1, this.btnTab2], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", () =>
            EventManager.dispatchPanelEvent(this, "changeTab", this.tab.selectIndex),
        );
        this.initBtnTouch([this.btnOff, this.btnChange]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(grail: GrailVO): void {
        this.vo = grail;
        this.refresh();
        // Goes back to the first tab for a newly opened grail, matching the changeTab(0) in the
        // panel.
        this.tab.setFirstTab(0);
    }

    refresh(): void {
        const { baseInfo, level, owner, skillVO, splitAttStr } = this.vo;
        const skillLevel = skillVO.level.v;
        this.imgIcon.source = baseInfo.icon;
        // An unworn grail clears the name instead of keeping the previous one.
        this.txtOwner.text = owner?.roleInfo.name ?? "";
        this.txtName.text = withLevel(baseInfo.name, level.v);
        this.txtName.textColor = ConstData.COLOR[baseInfo.quality];
        this.txtAtt.textFlow = splitAttStr;
        this.txtSkillName.text = `◆${withLevel(skillVO.baseInfo.name, skillLevel)}`;
        // An unlearned skill, at level 0, passes null as colour; from level 1 on the good ink is
        // used.
        this.txtSkill.textFlow = skillVO.baseInfo.replaceDes(skillLevel, skillLevel > 0 ? Ink.good : null);
    }
}
