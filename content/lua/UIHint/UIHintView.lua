local Hint = {
    self = nil,
    Group_Mark = {
        self = nil,
        Img_Frame = nil,
    },
    Group_Words = {
        self = nil,
        Txt_Words = nil,
        Img_Arrow = nil,
    },
}
return Hint
