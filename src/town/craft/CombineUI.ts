/*
 * Shows the open recipes in two tabs, with the chosen product and its materials beside them.
 * `initilize` sorts the recipes into the lists and clears the choice, `showList` fills the
 * scroller for the current tab, and `select` takes over a click from it. `info` is the shared
 * state: the panel reads it to craft, and `refresh` draws from it.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { CombineInforVO } from "../../config/goods/CombineInforVO";
import { Favour, Npc } from "../../config/ids/Npc";
import { ListScroller } from "../../core/comp/ListScroller";
import { TabImgCompt } from "../../core/comp/TabImgCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { GoodProxy } from "../../model/good/GoodProxy";
import { FeelProxy } from "../../model/lord/FeelProxy";
import { BaseGoodItem } from "../../ui/items/BaseGoodItem";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { CombineItem } from "./CombineItem";

export class CombineUI extends LayoutEUI {
    declare readonly btnTab0: Image;
    declare readonly btnTab1: Image;
    declare readonly btnOne: Button;
    declare readonly btnFive: Button;
    declare readonly btnAll: Button;
    /** Shown until a recipe is chosen. */
    declare readonly txtHint: Label;
    declare readonly groupNeed: Box;
    /** The selected recipe. */
    info: CombineInforVO | null = null;
    /**
     * One list for each tab, in tab order; rebuilt by `initilize`.
     */
    private lists: CombineInforVO[][] = [];
    private readonly tab: TabImgCompt;
    private readonly scroll = new ListScroller<CombineInforVO>();
    private readonly product = new BaseGoodItem();
    private readonly needs: NeedGroup;

    constructor() {
        super("COMBINE_UI");
        this.product.position.set(554, 50);
        this.addChild(this.product);
        this.needs = new NeedGroup(4, 0, 0, 107, 1, true, this.groupNeed);
        this.scroll.setPosition(60, 15, 200, 370);
        this.scroll.setRender(CombineItem, { kind: "vertical", gap: 5 });
        // The scroller reports the chosen recipe here, and `select` ignores it if it is already
        // the current one.
        this.scroll.list.on("change", ({ item }: { item: CombineInforVO }) => this.select(item));
        this.addChild(this.scroll);
        this.tab = new TabImgCompt([this.btnTab0, this.btnTab1], "BTN_TAB_UP_png", "BTN_TAB_DOWN_png", this.showList, this);
        this.initDisplayTouch(this.buttons);
    }

    private get buttons(): Button[] {
        return [this.btnOne, this.btnFive, this.btnAll];
    }

    /** Some recipes are unlocked by the craftsman's affection. */
    initilize(): void {
        const unlocked = FeelProxy.instance.getUnlockList(Npc.CRAFT, Favour.RECIPES);
        // A recipe without a lock is shown to everyone, a locked one only if its id is in the
        // unlocked list.
        const open = ConfigGame.instance.dict.combine.filter(({ id, isLock }) => !isLock || unlocked.includes(id));
        // Label 1 goes to the first tab and label 2 to the second; a row with another label would
        // appear in neither.
        this.lists = [1, 2].map(label => open.filter(row => row.label === label));
        // Cleared before `showList`, which hands `info` to the list as its selected item.
        this.info = null;
        this.tab.setFirstTab(0);
        this.showList();
        // Without a recipe there is nothing to make, so the buttons stay disabled until `select`
        // enables them.
        for (const button of this.buttons) button.enabled = false;
        this.refresh();
    }

    /**
     * Also called after crafting, because both the materials and the number owned have changed by
     * then. The old product is cleaned before the early return, so none is left standing when no
     * recipe is chosen.
     */
    refresh(): void {
        const { info } = this;
        this.product.cleanItem();
        this.needs.show(info?.needList ?? []);
        this.txtHint.visible = !info;
        if (!info) return;
        this.product.showInfo(info.id);
        this.product.showNum(`×${TxtUtils.convertWAN(GoodProxy.instance.getNum(info.id))}`);
    }

    /**
     * A tab change leaves `info` alone, so the product and buttons still stand for the earlier
     * choice even if the new list lacks it. The selection is set last, when the new rows are in
     * place.
     */
    private showList(): void {
        const list = this.lists[this.tab.selectIndex];
        this.scroll.dataList = list;
        this.scroll.reset();
        this.scroll.list.selectedItem = this.info;
    }

    private select(info: CombineInforVO): void {
        // A second click on the same recipe neither redraws nor plays the sound again.
        if (info === this.info) return;
        this.info = info;
        for (const button of this.buttons) button.enabled = true;
        this.refresh();
        SoundManager.audio.play("AUDIO_TAB");
    }
}
