-- What the platform remembers from one stop to the next
local DataModel = {}

-- Which of her lines Wren has said last
WithEachPlayer(function() DataModel.said = 0 end)

return DataModel
