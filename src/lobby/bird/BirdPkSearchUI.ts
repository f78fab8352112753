/*
 * Fills both sides of the screen before a match. initilize rebuilds the opponent's bird from his
 * ranking entry and ends with refreshMine, which can also run alone when the player's own bird
 * changes. BirdPkSearchPanel takes enemyVO and the name in txtEnemy from here for the match, so
 * initilize has to run before a start.
 */
import { Lang } from "../../config/Lang";
import { row } from "../../config/row";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { MovieClip } from "../../engine/MovieClip";
import { BirdPkProxy } from "../../model/bird/BirdPkProxy";
import { BirdVO } from "../../model/bird/BirdVO";
import type { BirdExtra } from "../../net/api/arena";
import type { RankData } from "../../net/req/rank/RankData";
import { StoreProxy } from "../../net/store/StoreProxy";
import { healthOf, levelName, showBird, writeInQuality } from "../../town/bird/showBird";

export class BirdPkSearchUI extends LayoutEUI {
    declare readonly btnStart: Button;
    declare readonly btnDeny: Button;
    declare readonly btnChoose: Image;
    declare readonly btnAdd: Image;
    declare readonly txtEnemy: Label;
    declare readonly txtBirdName1: Label;
    declare readonly txtEnemyBr: Label;
    declare readonly txtScore: Label;
    declare readonly txtWin: Label;
    declare readonly txtMine: Label;
    declare readonly txtBirdName0: Label;
    declare readonly txtMineBr: Label;
    declare readonly txtMineHp: Label;
    enemyVO!: BirdVO;
    private readonly mine = new MovieClip();
    private readonly enemy = new MovieClip();

    constructor() {
        super("BIRDPK_SEARCH_UI");
        this.mine.position.set(268, 270);
        this.enemy.position.set(694, 270);
        this.addChild(this.mine, this.enemy);
        this.initBtnTouch([this.btnStart, this.btnDeny]);
        this.initDisplayTouch([this.btnChoose, this.btnAdd]);
    }

    initilize(opponent: RankData): void {
        const [nickname, winRate, segmentID, bird] = opponent.extras<BirdExtra>();
        const record = ArrayUtils.stringToNumArr(bird);
        // The first number of the record is the bird's id and selects its config row; the whole
        // record is then loaded into the new bird. BirdPkPanel has checked the record before it
        // gets here.
        this.enemyVO = new BirdVO(row("bird", record[0]));
        this.enemyVO.loadData = record;
        const segment = BirdPkProxy.instance.getInfo(Number(segmentID));
        this.txtEnemy.text = nickname;
        this.txtEnemyBr.text = String(this.enemyVO.br.v);
        this.txtScore.text = String(opponent.score);
        // An unknown segment is shown as dashes, while the win rate still appears behind it.
        this.txtWin.text = `${segment?.name ?? "---"}（${winRate}%）`;
        showFighter(this.enemyVO, this.enemy, this.txtBirdName1);
        // Mirrors the clip, so that the enemy faces the other way than the player's bird.
        this.enemy.scale.x = -1;
        this.refreshMine();
    }

    refreshMine(): void {
        const bird = BirdPkProxy.instance.battleBird!;
        const { hpPer, br, curHP } = bird;
        this.txtMine.text = StoreProxy.instance.store.nickname;
        showFighter(bird, this.mine, this.txtBirdName0);
        this.txtMineBr.text = String(br.v);
        this.txtMineHp.text = healthOf(bird);
        // Below 0.3 the health is shown as bad, from 0.3 to just under 0.8 in the accent colour,
        // and from 0.8 as good: 0.25, 0.5 and 0.8 give one of each.
        this.txtMineHp.textColor = hpPer < 0.3 ? Ink.bad : hpPer < 0.8 ? Ink.accent : Ink.good;
        // Grey for a bird without health; BirdPkSearchPanel.start tests the same value and tells
        // the player why.
        FilterUtils.gray(this.btnStart, curHP.v <= 0);
    }
}

function showFighter(bird: BirdVO, clip: MovieClip, name: Label): void {
    showBird(clip, bird.baseInfo);
    writeInQuality(name, bird.quality.v, `[${Lang.BIRD_QUALITY_NAME[bird.quality.v]}] ${levelName(bird)}`);
}
