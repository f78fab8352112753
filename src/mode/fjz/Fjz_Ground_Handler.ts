/*
 * Lays the ground tiles and the entry marks on the back layer when it is constructed. The marks
 * are kept so that update can advance their animation and destroy can remove them.
 */
import type { Container } from "pixi.js";
import { BattleManager } from "../../battle/BattleManager";
import type { Fjz_Infor_VO } from "../../config/campaign/Fjz_Infor_VO";
import { MovieClipSeq } from "../../core/clip/MovieClipSeq";
import { AssetDict } from "../../core/load/AssetDict";
import { Image } from "../../engine/Image";

/** The paths on the ground, with a mark where the enemies come in. */
export class Fjz_Ground_Handler {
    private readonly marks: MovieClipSeq[] = [];

    constructor(private readonly info: Fjz_Infor_VO) {
        const nodes: Container[] = [];
        for (const { id, skin, posx, posy } of info.groundArr) {
            // End points get no tile.
            if (!info.isEndPoint(id)) {
                const tile = new Image(`FJZ_GROUND_TILE${skin}_png`);
                tile.position.set(posx, posy);
                nodes.push(tile);
            }
            // A start point has its mark in addition to the tile.
            if (!this.isStartPoint(id)) continue;
            const mark = new MovieClipSeq();
            mark.setSquences(AssetDict.getAni("SEQ_FJZ_START_TIP"));
            mark.position.set(posx + 30, posy + 20);
            this.marks.push(mark);
            nodes.push(mark);
        }
        // Later children are drawn over earlier ones, so sorting by y puts lower nodes in front. A
        // tile at y 100 has its mark at y 120, which therefore lies over it.
        for (const node of nodes.sort((a, b) => a.y - b.y)) BattleManager.instance.layer.back.addChild(node);
    }

    isStartPoint(id: number): boolean {
        // A point counts as a start if at least one path begins there.
        return this.info.pathArr.some(path => path[0] === id);
    }

    update(): void {
        for (const mark of this.marks) mark.update();
    }

    destroy(): void {
        for (const mark of this.marks) mark.destroy();
        // Emptied so that a late update touches no destroyed mark.
        this.marks.length = 0;
    }
}
