import type { Name } from '../keys';

/** The names in Vietnamese, whose fourth animal is the cat. The two that sound alike show their characters. */
// biome-ignore format: a row for things of one kind
export const VIETNAMESE: Readonly<Record<Name, string>> = {
  甲: 'Giáp', 乙: 'Ất', 丙: 'Bính', 丁: 'Đinh', 戊: 'Mậu', 己: 'Kỷ', 庚: 'Canh', 辛: 'Tân', 壬: 'Nhâm', 癸: 'Quý',
  子: 'Tý', 丑: 'Sửu', 寅: 'Dần', 卯: 'Mão', 辰: 'Thìn', 巳: 'Tỵ',
  午: 'Ngọ', 未: 'Mùi', 申: 'Thân', 酉: 'Dậu', 戌: 'Tuất', 亥: 'Hợi',

  男: 'Nam', 女: 'Nữ',
  鼠: 'Chuột', 牛: 'Trâu', 虎: 'Hổ', 兔: 'Mèo', 龙: 'Rồng', 蛇: 'Rắn',
  马: 'Ngựa', 羊: 'Dê', 猴: 'Khỉ', 鸡: 'Gà', 狗: 'Chó', 猪: 'Lợn',

  命宫: 'Mệnh', 父母: 'Phụ Mẫu', 福德: 'Phúc Đức', 田宅: 'Điền Trạch', 官禄: 'Quan Lộc', 仆役: 'Nô Bộc',
  迁移: 'Thiên Di', 疾厄: 'Tật Ách', 财帛: 'Tài Bạch', 子女: 'Tử Tức', 夫妻: 'Phu Thê', 兄弟: 'Huynh Đệ',
  身宫: 'Cung Thân', 来因宫: 'Cung Lai Nhân',

  禄: 'Hóa Lộc', 权: 'Hóa Quyền', 科: 'Hóa Khoa', 忌: 'Hóa Kỵ',
  庙: 'Miếu', 旺: 'Vượng', 得: 'Đắc', 利: 'Lợi', 平: 'Bình', 不: 'Bất', 陷: 'Hãm',

  紫微: 'Tử Vi', 天机: 'Thiên Cơ', 太阳: 'Thái Dương', 武曲: 'Vũ Khúc', 天同: 'Thiên Đồng',
  廉贞: 'Liêm Trinh', 天府: 'Thiên Phủ', 太阴: 'Thái Âm', 贪狼: 'Tham Lang', 巨门: 'Cự Môn',
  天相: 'Thiên Tướng', 天梁: 'Thiên Lương', 七杀: 'Thất Sát', 破军: 'Phá Quân',
  左辅: 'Tả Phụ', 右弼: 'Hữu Bật', 文昌: 'Văn Xương', 文曲: 'Văn Khúc', 天魁: 'Thiên Khôi',
  天钺: 'Thiên Việt', 禄存: 'Lộc Tồn', 天马: 'Thiên Mã', 地空: 'Địa Không', 地劫: 'Địa Kiếp',
  火星: 'Hỏa Tinh', 铃星: 'Linh Tinh', 擎羊: 'Kình Dương', 陀罗: 'Đà La', 命鸾: 'Mệnh Loan',

  天官: 'Thiên Quan', 天福: 'Thiên Phúc', 天厨: 'Thiên Trù', 截路: 'Triệt Lộ', 空亡: 'Không Vong',
  截空: 'Triệt Không', 旬空: 'Tuần Không', 红鸾: 'Hồng Loan', 天喜: 'Thiên Hỷ', 咸池: 'Hàm Trì',
  华盖: 'Hoa Cái', 孤辰: 'Cô Thần', 寡宿: 'Quả Tú', 龙池: 'Long Trì', 凤阁: 'Phượng Các',
  天哭: 'Thiên Khốc', 天虚: 'Thiên Hư', 天德: 'Thiên Đức', 月德: 'Nguyệt Đức', 天空: 'Thiên Không',
  蜚廉: 'Phỉ Liêm', 破碎: 'Phá Toái', 年解: 'Niên Giải', 劫杀: 'Kiếp Sát (劫殺)', 大耗: 'Đại Hao', 龙德: 'Long Đức',
  天才: 'Thiên Tài', 天寿: 'Thiên Thọ', 天使: 'Thiên Sứ', 天伤: 'Thiên Thương', 天姚: 'Thiên Diêu',
  天刑: 'Thiên Hình', 解神: 'Giải Thần', 天巫: 'Thiên Vu', 天月: 'Thiên Nguyệt', 阴煞: 'Âm Sát',
  三台: 'Tam Thai', 八座: 'Bát Tọa', 恩光: 'Ân Quang', 天贵: 'Thiên Quý', 台辅: 'Thai Phụ', 封诰: 'Phong Cáo',

  运魁: 'Vận Khôi', 运钺: 'Vận Việt', 运昌: 'Vận Xương', 运曲: 'Vận Khúc', 运禄: 'Vận Lộc',
  运羊: 'Vận Dương', 运陀: 'Vận Đà', 运马: 'Vận Mã', 运鸾: 'Vận Loan', 运喜: 'Vận Hỷ',
  流魁: 'Lưu Khôi', 流钺: 'Lưu Việt', 流昌: 'Lưu Xương', 流曲: 'Lưu Khúc', 流禄: 'Lưu Lộc',
  流羊: 'Lưu Dương', 流陀: 'Lưu Đà', 流马: 'Lưu Mã', 流鸾: 'Lưu Loan', 流喜: 'Lưu Hỷ',
  月魁: 'Nguyệt Khôi', 月钺: 'Nguyệt Việt', 月昌: 'Nguyệt Xương', 月曲: 'Nguyệt Khúc', 月禄: 'Nguyệt Lộc',
  月羊: 'Nguyệt Dương', 月陀: 'Nguyệt Đà', 月马: 'Nguyệt Mã', 月鸾: 'Nguyệt Loan', 月喜: 'Nguyệt Hỷ',
  日魁: 'Nhật Khôi', 日钺: 'Nhật Việt', 日昌: 'Nhật Xương', 日曲: 'Nhật Khúc', 日禄: 'Nhật Lộc',
  日羊: 'Nhật Dương', 日陀: 'Nhật Đà', 日马: 'Nhật Mã', 日鸾: 'Nhật Loan', 日喜: 'Nhật Hỷ',
  时魁: 'Thời Khôi', 时钺: 'Thời Việt', 时昌: 'Thời Xương', 时曲: 'Thời Khúc', 时禄: 'Thời Lộc',
  时羊: 'Thời Dương', 时陀: 'Thời Đà', 时马: 'Thời Mã', 时鸾: 'Thời Loan', 时喜: 'Thời Hỷ',

  长生: 'Trường Sinh', 沐浴: 'Mộc Dục', 冠带: 'Quan Đới', 临官: 'Lâm Quan', 帝旺: 'Đế Vượng', 衰: 'Suy',
  病: 'Bệnh', 死: 'Tử', 墓: 'Mộ', 绝: 'Tuyệt', 胎: 'Thai', 养: 'Dưỡng',
  博士: 'Bác Sĩ', 力士: 'Lực Sĩ', 青龙: 'Thanh Long', 小耗: 'Tiểu Hao', 将军: 'Tướng Quân', 奏书: 'Tấu Thư',
  飞廉: 'Phi Liêm', 喜神: 'Hỷ Thần', 病符: 'Bệnh Phù', 伏兵: 'Phục Binh', 官府: 'Quan Phủ',
  岁建: 'Tuế Kiến', 晦气: 'Hối Khí', 丧门: 'Tang Môn', 贯索: 'Quán Sách', 官符: 'Quan Phù', 岁破: 'Tuế Phá',
  白虎: 'Bạch Hổ', 吊客: 'Điếu Khách',
  将星: 'Tướng Tinh', 攀鞍: 'Phan An', 岁驿: 'Tuế Dịch', 息神: 'Tức Thần', 劫煞: 'Kiếp Sát (劫煞)', 灾煞: 'Tai Sát',
  天煞: 'Thiên Sát', 指背: 'Chỉ Bối', 月煞: 'Nguyệt Sát', 亡神: 'Vong Thần',

  水二局: 'Thủy Nhị Cục', 木三局: 'Mộc Tam Cục', 金四局: 'Kim Tứ Cục', 土五局: 'Thổ Ngũ Cục', 火六局: 'Hỏa Lục Cục',

  早子时: 'Giờ Tý sớm', 丑时: 'Giờ Sửu', 寅时: 'Giờ Dần', 卯时: 'Giờ Mão', 辰时: 'Giờ Thìn', 巳时: 'Giờ Tỵ',
  午时: 'Giờ Ngọ', 未时: 'Giờ Mùi', 申时: 'Giờ Thân', 酉时: 'Giờ Dậu', 戌时: 'Giờ Tuất', 亥时: 'Giờ Hợi', 晚子时: 'Giờ Tý muộn',
  大限: 'Đại Hạn', 童限: 'Đồng Hạn', 小限: 'Tiểu Hạn',
  流年: 'Lưu Niên', 流月: 'Lưu Nguyệt', 流日: 'Lưu Nhật', 流时: 'Lưu Thời',
};
