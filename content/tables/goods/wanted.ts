import { things } from "../things";

/** Things that somebody on the board looks for. */
// biome-ignore format: one good a line
export const good = things(2, [
    { id: 1601, name: "桃园桃子", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·桃园后墙", des: "结义那棵树上的，有人出钱收核。" },
    { id: 1602, name: "断扁担", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·张家粮仓", des: "抢粮贼跑太快挑断的，这是物证。" },
    { id: 1603, name: "张飞的酒坛", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·三岔口", des: "坛子找回来了，酒去哪了别问。" },
    { id: 1604, name: "假账本", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，打涿县", des: "程远志记的，欠钱的那页总是粘住。" },
    { id: 1605, name: "漏底粮袋", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·中牟小路", des: "顺着米粒走，就能找到贼窝。" },
    { id: 1606, name: "走丢的鸡", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·晒谷场", des: "失主很急，鸡不觉得自己丢了。" },
    { id: 1607, name: "单只草鞋", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·马市", des: "刘备编的，就差这只能成双。" },
    { id: 1608, name: "黄布头", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打涿县·范阳", des: "黄巾兵跑丢的，大妈等着做抹布。" },
    { id: 1609, name: "假胡子", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，打广宗·漳水渡口", des: "黄巾兵戴它冒充关羽，本尊要收回。" },
    { id: 1610, name: "褪色符纸", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打广宗·符纸铺", des: "雨一淋就成白纸，有人收去糊窗。" },
    { id: 1611, name: "破锣", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打广宗·巨鹿", des: "张梁喊话前必敲，邻居凑钱悬赏。" },
    { id: 1612, name: "太平米袋", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打广宗·黄旗坡", des: "发米不要钱，先听两个时辰的课。" },
    { id: 1613, name: "求雨伞", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，打广宗·求雨台", des: "求完雨忘了拿，道长淋着回去的。" },
    { id: 1614, name: "铜人手指", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，打洛阳·税关", des: "董卓化铜人铸钱，漏了这一根。" },
    { id: 1615, name: "宫墙瓦片", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，打洛阳·焦土坡", des: "搬家那天掉的，工匠想拼回去。" },
    { id: 1616, name: "焦尾琴弦", quality: 3, sell: 50, wiki: 0, gain: "接下悬赏，打洛阳·琴台", des: "弹到一半断的，蔡文姬在找。" },
    { id: 1621, name: "掉落的盔缨", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "比武时削下来的，主人还没发现。" },
    { id: 1622, name: "断箭头", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "靶子没事，箭先认输了。" },
    { id: 1623, name: "汗巾", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "赢的那位拧出半盆水。" },
    { id: 1624, name: "残缺虎符", quality: 3, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "另一半在对面手里，谁也调不动兵。" },
    { id: 1625, name: "战书草稿", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "写错三个字，全涂成了乌龟。" },
    { id: 1626, name: "绊马索", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "绊过三匹马和一位军师。" },
    { id: 1627, name: "散架羽扇", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "说话太急，扇子先散了。" },
    { id: 1628, name: "护心镜", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "挡住一箭，顺便照了照发型。" },
    { id: 1629, name: "断鼓槌", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "敲断的，士气倒没断。" },
    { id: 1630, name: "马铃铛", quality: 1, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "马跑了，铃还在响。" },
    { id: 1631, name: "丢脸的旗", quality: 2, sell: 50, wiki: 0, gain: "接下悬赏，去点将台", des: "写着大名，打输了先藏它。" },
]);
