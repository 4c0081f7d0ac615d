/** What people say of an image that many dream of; shown above the lines of the book. */
export interface FolkNote {
  /**
   * The search word, as well as the name, of the note. noteOn in lookUp.ts splits it into rows of
   * things and deeds, and the note fits only when the dream names every one of them, so a longer
   * image fits fewer dreams. It is matched as written, without passing through searchable, so it
   * needs words from the typed side of the tables. An image that names no row scores 0 and is
   * never chosen. When the dream itself finds no line of the book, this word is searched instead,
   * so it should also lead to fitting lines.
   */
  image: string;
  /**
   * Shown as it stands and never searched, so rewording it can't change which dreams get the note.
   * Several texts speak about the book itself: those on 前任, 考试, 被追 and 迷路 say that it has no such
   * dream, and others retell its omens, so they have to be checked again when lines of the book
   * change. The notes on 掉牙 and 死人 say outright that nobody comes to harm because of a dream; keep
   * that when editing, as a worried reader may look there first.
   */
  text: string;
  /**
   * The same note retold for readers of English, not word for word. Where an omen rests on two
   * Chinese words that sound alike, as for coffins, fish and shoes, the English has to say so, or
   * the omen makes no sense. The image here is only a name to read: lookUp.ts matches by the
   * Chinese one alone, so “your husband or wife” can be a whole phrase without any row of the
   * tables having it. A new note needs both languages, since neither field is optional.
   */
  english: { image: string; text: string };
}

/**
 * Several notes may fit one dream, and the one with the rarest image wins. If the book had 1,000
 * lines, a thing found in 10 of them would add log(1000 / 10), about 4.6, and a deed as rare only
 * a tenth of that, 0.46. A row that no line has counts as if one had it, so a note on something
 * foreign to the book can still win. On a tie the earlier note stays, so a second one with the
 * same image would never be shown. The list mustn't be empty: noteOn reduces it without a starting
 * value, which would throw.
 */
export const FOLK_NOTES: readonly FolkNote[] = [
  {
    image: '蛇',
    text: '蛇绕身、蛇入怀，古时当作要添贵子；给它咬一口，反说会发财；蛇跟着人走，才算感情转淡。怕蛇的人本来就容易梦见它，心里正提防着谁的时候也会。',
    english: {
      image: 'snakes',
      text: 'A snake that winds around you or slips into your clothes once meant a son on the way, and its bite meant money; only one that follows you told of love growing cold. People who fear snakes dream of them anyway, and so do those who are wary of somebody.',
    },
  },
  {
    image: '龙',
    text: '龙在从前代表贵气，骑着它上天、看它当门，都算大吉，龙死了才怕失势。做这样的梦，往往是心里正盼着一件大事。',
    english: {
      image: 'dragons',
      text: 'Dragons stood for rank: to ride one to the sky or see one guard the door was the best of luck, and only a dead one meant a fall. It often comes to people who are hoping for something big.',
    },
  },
  {
    image: '水',
    text: '民间把水当财：大水澄清是吉，落水出不来才不好。睡着时口渴、想上厕所，或者白天心绪起伏，都容易梦到水。',
    english: {
      image: 'water',
      text: 'Water is money in folk belief: clear and wide is good, and falling in without getting out is not. Thirst, a full bladder or a restless day bring it just as well.',
    },
  },
  {
    image: '火',
    text: '烧的是自家屋子，反而要兴旺，火焰越旺越发财；冒黑烟，才提醒人留意身体。被子盖得太厚，或者有事着急上火，夜里常会梦见火。',
    english: {
      image: 'fire',
      text: 'Your own house on fire means it will prosper, and the higher the flames, the richer; only black smoke is a hint to mind your health. A thick blanket or an urgent worry will do it, too.',
    },
  },
  {
    image: '牙',
    text: '老话拿牙齿比家里人：掉了替父母担心，重新长出来，子孙兴旺。白天牙酸、刚看过牙医，或者夜里咬着牙睡，都会梦见它。',
    english: {
      image: 'teeth',
      text: 'The old saying compares teeth with family: lose one and you worry about your parents, grow a new one and the children thrive. A sore tooth, a visit to the dentist or grinding at night brings the same dream.',
    },
  },
  {
    image: '掉牙',
    text: '都说掉牙应在家里老人身上，其实老人不会因此出事。做过这个梦的人非常多，常在压力大、夜里磨牙的时候。想他们了，就打个电话。',
    english: {
      image: 'losing teeth',
      text: 'People say it means harm to the old people at home, but nothing happens to them because of a dream. Very many have it, mostly under stress or when they grind their teeth at night. If you miss your parents, give them a call.',
    },
  },
  {
    image: '伴侣',
    text: '天天在一起的人，自然会到梦里来；要是人已经不在了，多半是想念。古书说到夫妻，常常反着讲：梦里打架，是快和好了，一起赴宴倒要分别。',
    english: {
      image: 'your husband or wife',
      text: 'Whoever is with you every day turns up at night as well, and if they have died, you miss them. The old book likes to turn things round: a couple that fights will soon make up, and one that dines out will have to part.',
    },
  },
  {
    image: '前任',
    text: '古书里没有旧情人。梦见他，不等于还想回去，也不说明他正想着你：多半是白天听到一首老歌、路过一个老地方，或者眼下的日子让你想起了那时候。',
    english: {
      image: 'an ex',
      text: 'The old book has no former lovers. The dream needn’t mean that you want them back, or that they think of you: mostly an old song or place brought them up, or something now feels as it did then.',
    },
  },
  {
    image: '死人',
    text: '梦见过世的亲人，多半是想念他们。梦见身边的人死了，他不会因此出事，惦记就打个电话。古人倒把这类梦看得好：死人复活是有消息来，梦见自己死了也是吉兆。',
    english: {
      image: 'the dead',
      text: 'Dreaming of somebody who has died is mostly missing them. If it was somebody alive, nothing happens to them because of it; call them if you worry. The old book even likes these dreams: the dead coming back means news, and your own death is a good sign.',
    },
  },
  {
    image: '棺材',
    text: '「棺」和「官」同音，抬棺进屋便说成得官禄，开棺同死者说话才算不吉。一段日子结束、另一段还没开始时，有人会做这种梦。',
    english: {
      image: 'coffins',
      text: 'The Chinese word for coffin sounds like that for office, so a coffin carried into the house meant a post; only opening one and talking with the dead was bad. Some have this dream when one part of life is over and the next hasn’t begun.',
    },
  },
  {
    image: '鱼',
    text: '「鱼」和「余」同音，梦见它，民间当作有盈余；撒网、钓鱼都算大吉，只有虾变成鱼，说是会丢东西。',
    english: {
      image: 'fish',
      text: 'Fish sounds like “plenty” in Chinese, so it stands for something left over. Casting a net or a line is very lucky; only a shrimp that turns into a fish means something will be lost.',
    },
  },
  {
    image: '狗',
    text: '狗冲人叫，从前说是先人来讨祭品；狗咬主人，要防破财。白天被狗吓过，或者和很熟的人闹了别扭，都可能梦见狗。',
    english: {
      image: 'dogs',
      text: 'A barking dog was said to be ancestors asking for their offerings, and one that bites its owner a warning about money. A fright by a dog that day or a quarrel with somebody close may bring it as well.',
    },
  },
  {
    image: '猫',
    text: '猫捉到老鼠，说是会得财；也有人嫌猫进门不吉。养猫的人梦见猫最平常，它半夜踩过被子，人就带进梦里了。',
    english: {
      image: 'cats',
      text: 'A cat that catches a mouse means money; some dislike a strange cat coming in. People who live with one dream of it most, because it walks over their blanket at night.',
    },
  },
  {
    image: '虎',
    text: '骑着老虎走，坏事不来；老虎进了宅子，官会越做越大。梦里被它吓醒的话，想想最近是不是有个人让你不敢开口。',
    english: {
      image: 'tigers',
      text: 'Ride a tiger and no harm will come; if one enters the house, you will rise in office. If it woke you with fright, think who has lately made you afraid to speak up.',
    },
  },
  {
    image: '下雨',
    text: '路上遇雨有酒菜吃，狂风大雨却要替家人担心，古人这样讲。窗外真在下雨的夜里最容易做这种梦，心里委屈、想哭没哭出来时也有。',
    english: {
      image: 'rain',
      text: 'Rain on the way meant food and drink, but a storm meant worry about the family. It comes most on nights when it really rains, and to people who feel like crying and haven’t.',
    },
  },
  {
    image: '飞',
    text: '飞上天、身上长出翅膀，历来算富贵的好梦。刚卸下一个担子，或者很想离开几天的人会梦见飞，快醒时睡得浅，也常这样。',
    english: {
      image: 'flying',
      text: 'Rising to the sky or growing wings has always been a dream of wealth and rank. It comes to people who have just put down a load or long to get away for some days, and in the light sleep before waking.',
    },
  },
  {
    image: '考试',
    text: '考试的梦，古书没有写，只说得到历书会考中，看见人读书会聪明。毕业多年还梦见答不完卷子的人很多，常在交差的前几天。',
    english: {
      image: 'exams',
      text: 'The old book has no exams, only that receiving a calendar means passing one, and that seeing people read makes you clever. Years after school many still dream of papers they can’t finish, mostly days before a deadline.',
    },
  },
  {
    image: '结婚',
    text: '常听人说梦是反的，办喜事反要小心；古书只嫌嫁娶和戴孝一起梦见。梦见婚礼的人未必想结婚，也许是正要答应一件很难反悔的事。',
    english: {
      image: 'weddings',
      text: 'Many say dreams mean the opposite, so a wedding calls for care; the old book only dislikes a wedding together with mourning. It needn’t mean that you want to marry: perhaps you are about to promise something that is hard to take back.',
    },
  },
  {
    image: '怀孕',
    text: '古人见什么都盼贵子，太阳入怀、吃枣子都算。没有怀孕的人也会梦见怀孕，常是手上有件事刚起头，真有疑问就去验一下。',
    english: {
      image: 'pregnancy',
      text: 'Long ago everything was a sign of a son, from the sun in your arms to eating dates. People who aren’t pregnant have this dream, too, often when something of theirs has just begun. If you really wonder, take a test.',
    },
  },
  {
    image: '血',
    text: '民间说见血就是见财；被刀割出了血，还说会有人请吃酒菜。梦里的血看着吓人，多是睡前看了什么，或者身上哪里正疼。',
    english: {
      image: 'blood',
      text: 'Folk belief sees money in blood; being cut by a knife even means that somebody will treat you to a meal. It looks frightening, but mostly comes from what you watched before bed, or from something that hurts.',
    },
  },
  {
    image: '钱',
    text: '捡到钱算大吉。也有挑季节的：春夏梦见钱是好事，秋冬就不算。月底算账、等人还钱的那几天，钱自己会跑进梦里来。',
    english: {
      image: 'money',
      text: 'Finding money is very lucky. Some look at the season: good in spring and summer, less so in autumn and winter. It comes by itself when you do your accounts or wait to be paid back.',
    },
  },
  {
    image: '房子',
    text: '屋宅翻新是大吉的梦，房梁忽然折断才叫人担心。梦里的房子往往是小时候住过的那一间，想家或者打算搬家的时候，就又回去了。',
    english: {
      image: 'houses',
      text: 'A house made new is a very lucky dream; only a roof beam that snaps gave cause to worry. The house is often the one of your childhood: you go back there when you are homesick or about to move.',
    },
  },
  {
    image: '被追',
    text: '跑又跑不动的梦许多人都做过，多半是有件事拖着没办，先办一小块就会松些。古书没写被人追，只说梦见自己逃走，病就会好。',
    english: {
      image: 'being chased',
      text: 'Many know the dream of running without getting away. Mostly something has been put off: do a small piece of it, and it gets easier. The old book has nobody chased, only that running away in a dream ends an illness.',
    },
  },
  {
    image: '迷路',
    text: '刚到一个新地方、换了新工作，还不知道该问谁，这时最容易梦见找不着路。古书里没有迷路，只有四通八达的大路，说是名利双收。',
    english: {
      image: 'getting lost',
      text: 'It comes easily in a new place or a new job, when you don’t yet know whom to ask. Nobody loses the way in the old book: it has only broad roads to all sides, which mean fame and profit.',
    },
  },
  {
    image: '洪水',
    text: '江海涨满，古人看作大吉，流水缠住身子才怕惹官司。事情一件接一件涌来，忙得喘不过气的日子里，有人会梦见水漫上来。',
    english: {
      image: 'floods',
      text: 'Full rivers and seas were very lucky; only water that winds around you meant trouble with the law. In weeks when one thing comes after the other, some people dream of rising water.',
    },
  },
  {
    image: '地震',
    text: '地动，从前说是要升官；地裂了，才留意身体。家里或单位正有大变动，会觉得脚下不稳；经历过地震的人，隔很多年也还会梦见。',
    english: {
      image: 'earthquakes',
      text: 'A moving earth used to mean a higher post, and only a cracked one a hint to mind your health. With big changes at home or at work the ground feels unsteady; those who have lived through an earthquake dream of it many years later.',
    },
  },
  {
    image: '头发',
    text: '头发白了是长寿的梦，掉头发、剪头发却算不顺。早上梳头看见掉了几根，或者刚换了发型还不习惯，都够夜里梦一回。',
    english: {
      image: 'hair',
      text: 'White hair is a dream of long life, but losing or cutting it was thought unlucky. A few hairs in the comb or a new haircut is enough to dream of it.',
    },
  },
  {
    image: '鞋',
    text: '「鞋」和「谐」同音，穿上麻鞋，就算百事和合；丢了鞋，说是帮手要走。梦见光着脚找不到鞋，常是出门前怕误了什么。',
    english: {
      image: 'shoes',
      text: 'Shoes sound like “harmony” in Chinese: putting on hemp ones means all goes well, and losing them that a helper will leave. Looking for your shoes with bare feet often comes from the fear of being late.',
    },
  },
  {
    image: '车',
    text: '从前梦里的是马车，走得动就百事顺利，走不动就不如意。如今的人常梦见刹车踩不住，那阵子的日程多半排得太满。',
    english: {
      image: 'cars and carts',
      text: 'In the old book it is a horse cart: all goes well if it moves, and not if it is stuck. Today people dream of brakes that don’t work, mostly when their days are too full.',
    },
  },
  {
    image: '船',
    text: '坐船渡江，说是要得官；船里进水，反而得财。等一个结果、自己又使不上劲的时候，容易梦见漂在水上。',
    english: {
      image: 'boats',
      text: 'Crossing the river by boat meant a post, and water in the boat even money. When you wait for a result and can do nothing about it, you may dream of drifting.',
    },
  },
  {
    image: '桥',
    text: '坐在桥上会得官禄，修桥万事和顺，桥断了就有口角，这些都是古书里的话。梦见走到桥中间不敢动，也许是有个决定做了一半。',
    english: {
      image: 'bridges',
      text: 'Sitting on a bridge means a post, building one means harmony, and a broken one a quarrel: so says the old book. If you stood in the middle and didn’t dare to move, perhaps you are halfway through a decision.',
    },
  },
  {
    image: '月亮',
    text: '月亮入怀，说是要生女儿；对着日月行礼，大吉大利。想念远处的人时会梦见月亮，也可能只是窗帘没拉严，月光照在了脸上。',
    english: {
      image: 'the moon',
      text: 'The moon in your arms meant a daughter, and bowing to sun and moon great luck. It comes when you think of somebody far away, or just when the curtains were open and it shone on your face.',
    },
  },
];
