/*
 * Assembles the five-hero bar from a mana bar, the hero buttons and two groups that share the
 * right side. Tab 0 shows the items and the other tab the talents. The groups are built once with
 * this view as parent, and are destroyed when it leaves the stage.
 */
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Image } from "../../engine/Image";
import { BattleHeroGroup } from "./BattleHeroGroup";
import { BattlePackGroup } from "./BattlePackGroup";
import { BattleTalentGroup } from "./BattleTalentGroup";
import { ManaBar } from "./ManaBar";

export class BattleFiveUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly imgTalentTip: Image;
    readonly heroGroup: BattleHeroGroup;
    readonly packGroup: BattlePackGroup;
    readonly talentGroup: BattleTalentGroup;
    private readonly tabs: TabImgCompt;

    constructor() {
        super("BATTLE_FIVE_UI");
        new ManaBar(3, 5, this);
        this.heroGroup = new BattleHeroGroup(5, 9, 37, 97, this);
        this.packGroup = new BattlePackGroup(516, 50, 88, this);
        // Overlaps the item group, which starts at 516 on the same height, so the two must not be
        // visible together.
        this.talentGroup = new BattleTalentGroup(596, 50, 95, this);
        this.tabs = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_RADIO_UP_png", "BTN_RADIO_DOWN_png", this.changeTab, this);
    }

    initilize(): void {
        this.tabs.setFirstTab(0);
        // Called directly as well, so that the groups match tab 0 from the start without relying
        // on the tab control to report it.
        this.changeTab();
    }

    changeTab(): void {
        this.packGroup.visible = this.tabs.selectIndex === 0;
        // Derived from the other group, which leaves exactly one of the two visible.
        this.talentGroup.visible = !this.packGroup.visible;
    }

    protected override overRemoveStage(): void {
        for (const group of [this.heroGroup, this.packGroup, this.talentGroup]) group.destroy();
    }
}
