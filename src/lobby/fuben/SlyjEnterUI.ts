/*
 * Lets the player choose a beast from a menu and then one of its floors on the picture. The beasts
 * and floors come from the rows of `fuben_slyj`. Choosing a beast refills a fixed set of spots
 * through `changeYJ`, and choosing a spot leads to `showFloor`, which sets `curInfo`, the drops
 * and the sweep button together. The panel reads `curInfo` to know what to enter or sweep.
 */
import { ConfigGame } from "../../config/ConfigGame";
import type { SlyjInforVO } from "../../config/campaign/SlyjInforVO";
import { Dungeon } from "../../config/ids/Dungeon";
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { FubenProxy } from "../../model/fuben/FubenProxy";
import { LordProxy } from "../../model/lord/LordProxy";
import { EffectManager } from "../../ui/effects/EffectManager";
import { DropGroup } from "../../ui/items/DropGroup";
import { showEntry } from "./checkEntry";
import { FubenText } from "./FubenText";
import { SlyjFloorItem } from "./SlyjFloorItem";
import { SlyjMenuItem } from "./SlyjMenuItem";

/**
 * Positions of the floor spots: the first floor row of a beast takes the first pair, and so on.
 * The number of pairs is the number of floors that can be shown.
 */
const SPOTS = [
    [252, 377],
    [323, 313],
    [179, 289],
    [315, 220],
    [193, 192],
];

export class SlyjEnterUI extends LayoutEUI {
    declare readonly txtDes: Label;
    declare readonly txtExtra: Label;
    declare readonly btnEnter: Button;
    declare readonly btnSD: Button;
    declare readonly txtNeed: Label;
    declare readonly btnClose: Image;
    /** The floor shown. */
    curInfo: SlyjInforVO | null = null;
    private readonly menu = new ListScroller<number>();
    private readonly floors: SlyjFloorItem[];
    private readonly drops: DropGroup;
    private readonly vo = FubenProxy.instance.getVO(Dungeon.SLYJ);

    constructor() {
        super("SLYJ_ENTER_UI");
        this.txtDes.text = this.vo.baseInfo.des;
        this.menu.setPosition(144, 111, 293, 70);
        this.menu.setRender(SlyjMenuItem, { kind: "horizontal", gap: 5 });
        this.menu.list.on("change", this.selectBeast, this);
        this.addChild(this.menu);
        // The spots are created once and refilled for each beast, so the tap handlers are attached
        // a single time.
        this.floors = SPOTS.map(([x, y]) => {
            const spot = this.addChild(new SlyjFloorItem());
            spot.position.set(x, y);
            spot.on("pointertap", () => this.selectFloor(spot));
            return spot;
        });
        this.drops = new DropGroup(4, 486, 290, 91, 1, false, this);
        this.initBtnTouch([this.btnEnter, this.btnSD]);
        this.initDisplayTouch([this.btnClose]);
    }

    initilize(): void {
        // A beast has a row for each floor; the set drops the repeats and keeps the order of first
        // appearance, so ids 1, 1, 2, 2 give the menu 1, 2.
        const beasts = [...new Set(this.rows.map(({ id }) => id))];
        this.menu.dataList = beasts;
        this.menu.list.selectedIndex = 0;
        // Fills the floors directly instead of through `selectBeast`, which would also play the
        // tab sound.
        this.changeYJ(beasts[0]);
        this.refresh();
    }

    refresh(): void {
        showEntry(this.vo, this.btnEnter, this.txtNeed);
    }

    private get rows(): SlyjInforVO[] {
        return ConfigGame.instance.dict.fuben_slyj;
    }

    private selectBeast({ item }: { item: number }): void {
        this.changeYJ(item);
        SoundManager.audio.play("AUDIO_TAB");
    }

    private changeYJ(beast: number): void {
        const floors = this.rows.filter(({ id }) => id === beast);
        // The extra text comes from the beast's first row with `floor` at 1 or below; without such
        // a row it is empty.
        this.txtExtra.text = floors.find(({ floor }) => floor <= 1)?.des ?? "";
        this.floors.forEach((spot, i) => {
            // With three floors, spots 0 to 2 are filled and spots 3 and 4 are hidden. Hidden
            // spots get no new data, so their `info` must not be relied on.
            spot.visible = i < floors.length;
            if (spot.visible) spot.initData(floors[i]);
        });
        // Selects the first floor without the level check of `selectFloor`, so a choice exists
        // from the start. The beast must have at least one row, which holds for ids taken from
        // `rows`.
        this.showFloor(this.floors[0]);
    }

    private selectFloor(spot: SlyjFloorItem): void {
        if (spot.isChoose) return;
        const { needLv } = spot.info;
        // Reaching the level is enough: with `needLv` 30, level 29 gets the message and level 30
        // opens the floor.
        if (LordProxy.instance.vo.level.v < needLv) EffectManager.addPopText(Lang.load(FubenText.RUIN_LEVEL, null, needLv));
        else this.showFloor(spot);
    }

    /**
     * The one place that sets `curInfo`, so the marked spot, the drops and the floor the panel
     * acts on stay the same.
     */
    private showFloor(chosen: SlyjFloorItem): void {
        for (const spot of this.floors) spot.isChoose = spot === chosen;
        this.curInfo = chosen.info;
        this.drops.show(chosen.info.dropInfo);
        FilterUtils.gray(this.btnSD, !chosen.info.canSD);
    }
}
