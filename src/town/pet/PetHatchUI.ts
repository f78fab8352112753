/*
 * Shows the hatchable kinds in a horizontal list and, below it, the needs and the stone item for
 * the chosen kind. Both the opening of the page and a change in the list set curInfo and then call
 * refreshPet, which redraws the costs from it. The panel reads curInfo and stoneItem when the
 * hatch button is pressed, so they must match what is on screen.
 */
import { Good } from "../../config/ids/Good";
import type { PetInforVO } from "../../config/pet/PetInforVO";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { tapOnce } from "../../engine/SecondTap";
import { PetProxy } from "../../model/pet/PetProxy";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { StoneItem } from "../../ui/items/StoneItem";
import { PetHatchItem } from "./PetHatchItem";

/** All kinds of pets, and what hatching the selected one takes. */
export class PetHatchUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnHatch: Button;
    declare readonly txtRate: Label;
    declare readonly groupNeed: Box;
    /**
     * Unset until initilize() has run, so refreshPet() must not be called before that.
     */
    curInfo!: PetInforVO;
    readonly stoneItem: StoneItem;
    private readonly scroll = new ListScroller<PetInforVO>();
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_HATCH_UI");
        this.scroll.setPosition(155, 112, 650, 138);
        this.scroll.scrollPolicyV = "off";
        this.scroll.setRender(PetHatchItem, { kind: "horizontal", gap: 8 });
        this.scroll.list.on("change", this.choose, this);
        this.addChild(this.scroll);
        // The group is built inside groupNeed, which is already there once super() has returned.
        this.needs = new NeedGroup(4, 0, 0, 92, 1, true, this.groupNeed);
        this.stoneItem = new StoneItem(Good.HATCH_STONE, this.txtRate);
        this.stoneItem.position.set(664, 306);
        this.addChild(this.stoneItem);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnHatch]);
        tapOnce(this.btnHatch);
    }

    initilize(): void {
        const { configs } = PetProxy.instance;
        this.scroll.dataList = configs;
        this.scroll.reset();
        this.scroll.list.selectedIndex = 0;
        // Set directly, so the first kind's costs are drawn without relying on a change event from
        // the list. This needs at least one entry in configs.
        this.curInfo = configs[0];
        this.refreshPet();
    }

    /**
     * Also called by the panel after an attempt, to draw the same kind's needs and rate again.
     */
    refreshPet(): void {
        this.needs.show(this.curInfo.hatchNeeds);
        this.stoneItem.initilize(this.curInfo.hatchRate);
    }

    private choose({ item }: { item: PetInforVO }): void {
        this.curInfo = item;
        this.refreshPet();
        SoundManager.audio.play("AUDIO_TAB");
    }
}
