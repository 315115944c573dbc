-- What the platform remembers from one stop to the next
local DataModel = {}

-- The number of Wren's last line
WithEachPlayer(function() DataModel.said = 0 end)

return DataModel
