local ChapterMap = {
    self = nil,
    Map_Table = {
        self = nil,
        Img_Wood = nil,
        Img_Paper = nil,
        Img_Night = nil,
        Btn_Sea = nil,
        Group_Routes = nil,
        Group_Stations = nil,
        Group_Levels = nil,
        Places = {
            self = nil,
            Place_1 = nil,
            Place_2 = nil,
            Place_3 = nil,
            Place_4 = nil,
            Place_5 = nil,
            Place_6 = nil,
        },
    },
}
return ChapterMap
