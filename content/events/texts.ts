/**
 * Short texts that the diary and the events take up by their ids; of several with one id, one is told each time.
 * What belongs to a thread stands with it.
 */
export const texts: Record<string, string[]> = {
  // The weather, as 周到 announces it in the morning. Yesterday drew it, so "Ahead" is today's warning of tomorrow.
  Daily_Weather: ["Random(Sky_${Sp(Sky)})"],
  Sky_Sun: [
    "周到：“尊敬的体验官，今日晴。防晒用品在礼品店，礼品店在图纸上。”",
    "周到：“尊敬的体验官，今日晴，适合喝水。水请自备。”",
    "周到：“尊敬的体验官，今日阳光充足，已按人数平均分配。”",
    "周到：“尊敬的体验官，今日晴，海面能见度极好。海面上没有别的。”",
  ],
  Sky_Rain: [
    "周到：“尊敬的体验官，今日有雨。请到室内避雨。室内将于下周完工。”",
    "周到：“尊敬的体验官，今日有雨，无边泳池开放，边也开放。”",
    "周到：“尊敬的体验官，今日有雨。空瓶请瓶口朝上。”",
  ],
  Sky_Fog: [
    "周到：“尊敬的体验官，今日有雾，海景房暂无海景，不另收费。”",
    "周到：“尊敬的体验官，今日有雾，外出请多预留一天。”",
    "周到：“尊敬的体验官，今日有雾。若您看见出口，请告诉前台。”",
  ],
  Sky_Storm: ["周到：“尊敬的体验官，今日户外活动改为室内活动。室内活动是听风。”"],
  Sky_Ahead: ["周到：“尊敬的体验官，明日有风暴。请收好横幅，请收好自己。”"],

  // How somebody is, every morning: shown, not complained of.
  Status_Thirst: [
    "[Char1]开始夸海好看。",
    "[Char1]把空瓶又倒了一遍，倒得很仔细。",
    "[Char1]说话变短了，省水。",
    "[Char1]梦见了饮水机，还排着队。",
    "[Char1]盯着云，云没有表示。",
    "[Char1]舔了舔嘴唇，说咸的。",
  ],
  Status_Dry: [
    "[Char1]的嗓子像没拆封的砂纸。水，今天就要。",
    "[Char1]已经一天没喝水，声音也留在昨天。",
    "[Char1]对着水壶点了点头，水壶是空的。",
  ],
  Status_Hunger: [
    "[Char1]又看了一遍菜单，还是空的。",
    "[Char1]把午饭的时间用来回忆午饭。",
    "[Char1]的肚子回答了周到的早安。",
    "[Char1]数了数罐头，数得很慢。",
    "[Char1]闻出了样品烧鸡是蜡做的，还在闻。",
    "[Char1]说不饿，说的时候看着锅。",
  ],
  Status_Starved: [
    "[Char1]扶着柱子站起来，柱子比[He]有把握。再不吃就要病了。",
    "[Char1]把裤腰带改短了一格，用的是昨天的那一格。",
    "[Char1]请大家说话别提锅。得吃东西了。",
  ],
  Status_Cold: [
    "[Char1]和火坐得很近。",
    "[Char1]借了一条毛巾，当围巾还了。",
    "[Char1]的牙替[He]说了早安。",
    "[Char1]说手还在，就是不太听话。",
    "[Char1]把导览图塞进了袖子，说保温。",
    "[Char1]抱着水壶睡了一夜，水壶是凉的。",
  ],
  Status_Frozen: ["[Char1]冷得不抖了。火要再大一点。", "[Char1]在离火最近的地方，还在往前挪。"],
  Status_Ill: [
    "[Char1]说没事，说了三遍。",
    "[Char1]打了一串喷嚏，中间礼貌地停了一下。",
    "[Char1]今天躺着上班。",
    "[Char1]的额头可以热一杯茶。",
    "[Char1]把咳嗽攒到没人的时候。",
    "[Char1]问今天星期几，问了两个人。",
  ],
  Status_Better: [
    "[Char1]好一点了，开始挑粥。",
    "[Char1]坐起来了，说昨天的枕头太硬。",
    "[Char1]自己去倒了水，还给别人带了一杯。",
  ],
  Status_Low: [
    "[Char1]今天没有挑毛病，大家有点担心。",
    "[Char1]看海看了很久，海先走开了。",
    "[Char1]说了三句话，都是“随便”。",
    "[Char1]把自己的杯子转了个方向，又转回来。",
    "[Char1]笑话听到一半，点了点头。",
    "[Char1]说今天不用叫[He]。",
  ],
  Status_Sad: ["[Char1]一句话也没说。得有人陪[He]坐一会儿。", "[Char1]把行李收拾好了，坐在上面，等下周。"],

  // How a daily challenge was lost.
  DailyChallenge_Fail_RegionalSurvey: ["图还差一块。差的那块，写着入口。"],
  DailyChallenge_Fail_SearchRescue: ["早饭还是多出一份。它等着。"],

  // Where a thread stands, in the task book.
  TP_MainThread_RegionalSurvey_1_SOS_1: ["三张图都画满，这座岛就会出现在地图上。"],
  TP_MainThread_SearchRescue_1_SOS_1: ["点名总是多一位。丛林里有人吹哨子。"],
};
