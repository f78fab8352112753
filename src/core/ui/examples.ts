/** Goods of every quality for the examples of views. */
export const GOODS = [
    { id: 1000, name: "铜钱", quality: 0 },
    { id: 1300, name: "招贤令", quality: 1, shop_price: 80 },
    { id: 1301, name: "晶石", quality: 2 },
    { id: 1302, name: "玉佩", quality: 3 },
    { id: 1303, name: "兵书", quality: 4 },
    { id: 1304, name: "传国玉玺的碎片", quality: 5 },
].map(row => new GoodInforVO({ label: 1, des: "", ...row }));

/** A text as long as the rules of a screen. */
export const RULES = [
    "一、每日可挑战三次，零点恢复。",
    "二、胜者得积分，败者得教训；两样都算在军功里。",
    "三、同一位对手一天只能挑战一次，再去他就躲起来了。",
    "四、每周一清晨结算，奖励由信使送到府上。信使怕狗，请主公把狗拴好。",
].join("<br>");
