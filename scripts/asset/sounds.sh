# Needs Debian's espeak-ng, sox and libsox-fmt-mp3. Makes the spoken prompts: bash scripts/asset/sounds.sh
set -euo pipefail
target=$(cd "$(dirname "$0")/../../src/asset/sound" && pwd)
work=$(mktemp -d)
trap 'rm -r "$work"' EXIT
cd "$work"

# bell FILE PITCH: a soft bell of three partials, the higher ones dying away sooner.
bell() {
  sox -n -r 44100 -c 1 1.wav synth 1.3 sine "$2" fade l 0.006 1.3 1.28 vol 0.5
  sox -n -r 44100 -c 1 2.wav synth 0.8 sine "$(($2 * 2))" fade l 0.004 0.8 0.79 vol 0.14
  sox -n -r 44100 -c 1 3.wav synth 0.4 sine "$(($2 * 3))" fade l 0.002 0.4 0.39 vol 0.05
  sox -m -v 1 1.wav -v 1 2.wav -v 1 3.wav "$1"
}
bell low.wav 659
bell high.wav 988
sox high.wav later.wav pad 0.16
sox -m -v 0.8 low.wav -v 0.8 later.wav chime.wav reverb 25 50 60 norm -8

# say NAME PINYIN: the voice reads pinyin reliably, but guesses the tones of characters.
say() {
  espeak-ng -v cmn-latn-pinyin+f2 -s 170 -p 48 -g 1 -w voice.wav "$2"
  sox voice.wav -r 44100 spoken.wav silence 1 0.01 0.5% gain -n -9 highpass 110 lowpass 7000 treble -3 \
    compand 0.01,0.15 6:-60,-52,-20,-14,0,-9 reverb 10 60 25 norm -2 pad 0.62 0.15
  sox -m -v 1 chime.wav -v 1 spoken.wav -C 56 "$target/$1.mp3" norm -1.5
}
say xietongtixing 'nin2 you3 yi4 tiao2 xie2 tong2 ti2 xing3'           # 您有一条协同提醒
say laobanzhunbeijiekehu 'lao2 ban3, zhun3 bei4 jie1 ke4 hu4 la5'      # 老板，准备接客户啦
say tesmorameiyuela 'te4 si1 mo2 la1 bi4, yu2 e2 bu4 zu2 la5'          # Tesmora币余额不足啦
say ziyuantiaoshubuzu 'zi1 yuan2 tiao2 shu4 bu4 zu2'                   # 资源条数不足
say kehuzhaobudaonin 'ke4 hu4 zhao3 bu2 dao4 nin2 la5'                 # 客户找不到您啦
say laobantesmoralaikehu 'lao2 ban3, ping2 tai2 lai2 ke4 hu4 la5'      # 老板，平台来客户啦
say tesmoralaixiaoxi 'ping2 tai2 lai2 xiao1 xi5 la5'                   # 平台来消息啦
