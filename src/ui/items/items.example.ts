/*
 * Builds cells with sample data on the pop layer. Nothing is made until an entry is called. Loose
 * cells get their place from show, while the groups take position and layer in their constructors.
 */
import type { Container } from "pixi.js";
import { Good } from "../../config/ids/Good";
import { Layers } from "../../core/Layers";
import { Label } from "../../engine/Label";
import { NeedVO } from "../../model/good/NeedVO";
import { RewardVO } from "../../model/good/RewardVO";
import { GrailProxy } from "../../model/grail/GrailProxy";
import { HeroProxy } from "../../model/hero/HeroProxy";
import { VassalVO } from "../../model/hero/VassalVO";
import { GoodAddItem } from "./GoodAddItem";
import { NeedGroup } from "./NeedGroup";
import { NeedItem } from "./NeedItem";
import { NeedMixItem } from "./NeedMixItem";
import { RewardGroup } from "./RewardGroup";
import { StoneItem } from "./StoneItem";
import { VassalItem } from "./VassalItem";

/** Shows cells in the middle of the screen. */
function show(...cells: Container[]): void {
    cells.forEach((cell, i) => {
        // The row is centred on x 480 in steps of 110: two cells get x 370 and 480, three get 315,
        // 425 and 535.
        cell.position.set(480 - 55 * cells.length + 110 * i, 300);
        Layers.popLayer.addChild(cell);
    });
}

export default {
    GOOD_ITEM: () => {
        const [left, top] = [40, 60];
        // The amounts have six digits, such as 130130 for good 1001, so long numbers can be seen
        // in the cells.
        new RewardGroup(8, left, top, 100, 1, true, Layers.popLayer).show([1001, 1000, 1016].map(id => new RewardVO(id, id * 130)));
        new NeedGroup(4, left, top + 110, 100, 1, true, Layers.popLayer).show([1001, 1103].map(id => new NeedVO(id, 12)));
        const mix = new NeedMixItem();
        mix.data = GrailProxy.instance.getInfo(1);
        const empty = new NeedItem();
        empty.txtLabel.text = "放入材料";
        show(mix, empty);
    },
    GOOD_ADD_ITEM: () => show(new GoodAddItem(Good.SCRAP), new GoodAddItem(Good.OLD_JAR)),
    STONE_ITEM: () => {
        const rate = new Label("", { size: 18 });
        // The label is made here and shared with the item, and show gives it a place of its own in
        // the row.
        const stone = new StoneItem(Good.FORGE_STONE, rate);
        stone.initilize(35);
        show(stone, rate);
    },
    VASSAL_ITEM: () => {
        const vassal = new VassalItem();
        vassal.initData(new VassalVO(HeroProxy.instance.configs[0].id));
        // The second item gets no data and keeps the look from its constructor, so a filled and an
        // empty cell stand side by side.
        show(vassal, new VassalItem());
    },
};
